type Rgb = readonly [number, number, number];

const partsOf = (color: string): Rgb => {
  const value = Number.parseInt(color.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const each = ([red, green, blue]: Rgb, change: (part: number) => number): Rgb => [
  change(red),
  change(green),
  change(blue),
];

/** How bright the eye finds a colour, from 0 to 1. */
const brightness = (color: Rgb): number => {
  const [red, green, blue] = each(color, part =>
    part > 10 ? ((part / 255 + 0.055) / 1.055) ** 2.4 : part / 255 / 12.92,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** White letters are easier to read on the colour than black ones. It is "#" and six hexadecimal digits. */
export const isDark = (color: string): boolean => brightness(partsOf(color)) < 0.18;

/** The contrast from which small letters are easy to read. */
const ENOUGH = 4.5;

/** The colour, as dark as it has to be for letters on its own tint. Both are "#" and six hexadecimal digits. */
export const readableShade = (color: string, tint: number): string => {
  const full = partsOf(color);
  const ground = brightness(each(full, part => 255 - (255 - part) * tint));
  let shade = full;
  while ((ground + 0.05) / (brightness(shade) + 0.05) < ENOUGH)
    shade = each(shade, part => Math.floor(part * 0.95));
  return `#${shade.map(part => part.toString(16).padStart(2, '0')).join('')}`;
};
