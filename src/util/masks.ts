/** Fills each "#" of the mask with the next character; the result ends where the characters do. */
export const format = (value: string | number | null | undefined, mask: string): string => {
  const characters = String(value ?? '');
  if (characters === '') return '';
  let used = 0;
  let result = '';
  for (const place of mask) {
    if (place === '#' && used === characters.length) break;
    result += place === '#' ? characters.charAt(used++) : place;
  }
  return result;
};
