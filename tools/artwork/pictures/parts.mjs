// What the illustrations are put together from: things in soft grey-blue, each around its own middle.
import {glyph} from './glyph.mjs';
import {gradient} from './svg.mjs';

export const colours = {
  ground: '#e7eef6',
  paper: '#fbfdff',
  line: '#c9d6e4',
  soft: '#b3c4d6',
  middle: '#8ea6be',
  dark: '#5d7891',
  accent: '#f6ae45',
  good: '#35bd86',
  bad: '#ee6a62',
};

const shades = `<defs>
  ${gradient('paper', '#fff', '#eef3f9')}
  ${gradient('soft', '#c6d4e2', '#a3b7cb')}
  ${gradient('middle', '#a2b7cb', '#7d97b1')}
  ${gradient('dark', '#7390ab', '#557089')}
  ${gradient('accent', '#ffc468', '#f3a231')}
  <radialGradient id="shadow">
    <stop stop-color="#5d7891" stop-opacity=".28"/><stop offset="1" stop-color="#5d7891" stop-opacity="0"/>
  </radialGradient>
</defs>`;

export const at = (x, y, part, {scale = 1, turn = 0, opacity = 1} = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" opacity="${opacity}">${part}</g>`;

const box = (width, height, radius, fill, more = '') =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${radius}"
    fill="${fill}" ${more}/>`;
const bar = (x, y, width, fill = colours.line, height = 4) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`;

export const sign = (shape, size, colour) => glyph(shape, {x: 0, y: 0, size, colour});

/** The ground that every illustration stands on: a disc, a shadow and a few dots around it. */
export const scene = (width, height, ...parts) => {
  const x = width / 2;
  const r = height * 0.44;
  const y = height * 0.47;
  const dots = [
    [-1.18, -0.42, 2.6, colours.accent],
    [1.2, -0.62, 3.4, colours.line],
    [1.14, 0.34, 2.2, colours.accent],
    [-1.12, 0.52, 3.2, colours.line],
  ].map(
    ([dx, dy, size, fill]) => `<circle cx="${x + dx * r}" cy="${y + dy * r}" r="${size}" fill="${fill}"/>`,
  );
  return `${shades}
    <circle cx="${x}" cy="${y}" r="${r}" fill="${colours.ground}"/>${width > height ? dots.join('') : ''}
    <ellipse cx="${x}" cy="${height * 0.91}" rx="${r * 0.78}" ry="${height * 0.045}" fill="url(#shadow)"/>
    ${parts.join('')}`;
};

/** A small round sign that tells what happens to a thing. */
export const badge = (shape, colour) =>
  `<circle r="13.5" fill="#fff"/><circle r="11" fill="${colour}"/>${sign(shape, 14, '#fff')}`;
export const added = badge('plus-bold', colours.good);
export const removed = badge('minus-bold', colours.bad);

export const card =
  box(84, 54, 8, 'url(#middle)') +
  `<rect x="-42" y="-16" width="84" height="10" fill="${colours.dark}" opacity=".55"/>` +
  `<rect x="-33" y="4" width="14" height="10" rx="2.5" fill="url(#accent)"/>` +
  bar(8, 12, 25, '#fff', 4) +
  bar(-12, 12, 12, '#ffffff99', 4);

const torn = 'M-27-40a5 5 0 0 1 5-5H22a5 5 0 0 1 5 5V42l-9-6-9 6-9-6-9 6-9-6-9 6Z';
export const receipt =
  `<path d="${torn}" fill="url(#paper)" stroke="${colours.line}" stroke-width="1.5"/>` +
  bar(-17, -32, 22, colours.middle) +
  bar(-17, -21, 34) +
  bar(-17, -12, 34) +
  bar(-17, -3, 22) +
  bar(-17, 12, 14) +
  bar(3, 12, 14, colours.accent, 5);

export const bill =
  `<path d="${torn}" fill="url(#paper)" stroke="${colours.line}" stroke-width="1.5"/>` +
  `<circle cy="-20" r="13" fill="url(#accent)"/>${at(0, -20, sign('lightning-fill', 18, '#fff'))}` +
  bar(-17, 2, 34) +
  bar(-17, 11, 34) +
  bar(-10, 20, 20, colours.middle);

export const phone = content =>
  box(52, 92, 10, 'url(#dark)') +
  box(45, 80, 5, 'url(#paper)') +
  bar(-6, -43.5, 12, '#ffffff88', 2) +
  content;

export const document =
  box(62, 80, 7, 'url(#paper)', `stroke="${colours.line}" stroke-width="1.5"`) +
  bar(-21, -27, 26, colours.middle) +
  bar(-21, -15, 42) +
  bar(-21, -6, 42) +
  bar(-21, 3, 42) +
  bar(-21, 12, 28);

const starPath = 'M0-15 4.6-5.1 15.4-3.8 7.4 3.6 9.5 14.3 0 9-9.5 14.3-7.4 3.6-15.4-3.8-4.6-5.100Z';
export const star = `<path d="${starPath}" fill="url(#accent)" stroke="url(#accent)" stroke-width="3"
  stroke-linejoin="round"/>`;
export const emptyStar = `<path d="${starPath}" fill="#fff" stroke="${colours.soft}" stroke-width="3"
  stroke-linejoin="round"/>`;

export const safe =
  box(80, 68, 9, 'url(#middle)') +
  box(64, 52, 6, 'url(#soft)') +
  `<rect x="-30" y="34" width="12" height="6" rx="2" fill="${colours.dark}"/><rect x="18" y="34" width="12"
    height="6" rx="2" fill="${colours.dark}"/>` +
  `<circle r="17" fill="#fff"/>` +
  [0, 120, 240]
    .map(
      turn =>
        `<rect x="-2.5" y="-13" width="5" height="13" rx="2.5" fill="${colours.dark}"
          transform="rotate(${turn})"/>`,
    )
    .join('') +
  `<circle r="5" fill="url(#accent)"/><path d="M-25-14V-6M-25 6V14" stroke="${colours.dark}"
    stroke-width="4" stroke-linecap="round"/>`;

/** Money that goes both ways. */
export const transfer =
  box(84, 26, 13, 'url(#middle)') + at(0, 0, sign('arrows-left-right-bold', 26, '#fff'));

export const person = (shirt = 'url(#middle)') =>
  `<path d="M-30 34C-30 12-17 5 0 5S30 12 30 34Z" fill="${shirt}"/><circle cy="-14" r="17"
    fill="url(#soft)"/>`;

export const contactBook =
  box(66, 82, 8, 'url(#middle)') +
  box(50, 66, 5, 'url(#paper)') +
  at(0, 0, person(), {scale: 0.6}) +
  [-28, -10, 8, 26]
    .map(y => `<rect x="-38" y="${y}" width="10" height="4" rx="2" fill="${colours.dark}"/>`)
    .join('');

export const envelope =
  box(88, 60, 8, 'url(#soft)') +
  `<path d="M-40 28-8-2H8L40 28" fill="#dfe8f1"/><path d="M-42-26-5 6a8 8 0 0 0 10 0L42-26"
    fill="url(#paper)" stroke="${colours.line}" stroke-width="1.5" stroke-linejoin="round"/>`;

export const tray =
  `<path d="M-44 0-30-28H30L44 0V26a8 8 0 0 1-8 8H-36a8 8 0 0 1-8-8Z" fill="url(#soft)"/>` +
  `<path d="M-44 2H-18a4 4 0 0 1 4 4 8 8 0 0 0 8 8H6a8 8 0 0 0 8-8 4 4 0 0 1 4-4H44V26a8 8 0 0 1-8 8H-36a8 8
    0 0 1-8-8Z" fill="url(#middle)"/>`;

export const bin =
  `<path d="M-28-22H28L23 36a7 7 0 0 1-7 6H-16a7 7 0 0 1-7-6Z" fill="url(#soft)"/>` +
  `<path d="M-11-10-9 30M0-10V30M11-10 9 30" stroke="#fff" stroke-width="4" stroke-linecap="round"/>` +
  box(70, 9, 4.5, colours.dark).replace('y="-4.5"', 'y="-31"') +
  `<path d="M-11-32v-4a5 5 0 0 1 5-5H6a5 5 0 0 1 5 5v4" fill="none" stroke="${colours.dark}"
    stroke-width="5"/>`;

export const bell =
  `<circle cy="32" r="8" fill="url(#dark)"/>` +
  `<path d="M0-42a5 5 0 0 1 5 5v3A26 26 0 0 1 26-8C26 12 31 18 37 24a5 5 0 0 1-4 8H-33a5 5 0
    0 1-4-8C-31 18-26 12-26-8A26 26 0 0 1-5-34v-3a5 5 0 0 1 5-5Z" fill="url(#accent)"/>`;

export const field = (width, content = '') =>
  box(width, 18, 6, '#fff', `stroke="${colours.line}" stroke-width="1.5"`) + content;

export const hidden = count =>
  Array.from(
    {length: count},
    (_, index) => `<circle cx="${(index - (count - 1) / 2) * 9}" r="2.8" fill="${colours.dark}"/>`,
  ).join('');
