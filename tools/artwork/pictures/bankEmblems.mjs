// Plain emblems of the banks: a white sign on a coloured ground, all within 100 by 100 units.
import {bankColors} from '../../../src/theme/bankColors.ts';
import {gradient, mix} from './svg.mjs';

const turned = (count, part, first = 0) =>
  Array.from(
    {length: count},
    (_, index) => `<g transform="rotate(${first + (360 / count) * index} 50 50)">${part}</g>`,
  ).join('');
const circle = (x, y, r) => `<circle cx="${x}" cy="${y}" r="${r}"/>`;
const ring = (r, width, x = 50, y = 50) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#fff" stroke-width="${width}"/>`;
const bar = (x, y, width, height, r = Math.min(width, height) / 2) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}"/>`;
const path = d => `<path d="${d}"/>`;
const line = (d, width = 8) =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round"
    stroke-linejoin="round"/>`;

const grounds = {
  disc: circle(50, 50, 48),
  tile: bar(4, 4, 92, 92, 26),
  hexagon: '<path d="M50 6 88 28V72L50 94 12 72V28Z" stroke-width="8" stroke-linejoin="round"/>',
  diamond: '<rect x="18" y="18" width="64" height="64" rx="14" transform="rotate(45 50 50)"/>',
  octagon: '<path d="M32 6H68L94 32V68L68 94H32L6 68V32Z" stroke-width="6" stroke-linejoin="round"/>',
};

const signs = {
  melli: ['disc', turned(4, path('M50 46C38 38 38 26 50 18 62 26 62 38 50 46Z'))],
  mellat: ['tile', turned(3, circle(50, 35, 11))],
  saderat: ['hexagon', bar(28, 32, 44, 9) + bar(28, 46, 44, 9) + bar(28, 60, 44, 9)],
  tejarat: ['disc', line('M28 62 42 44 56 56 72 34')],
  sepah: ['octagon', path('M50 24 76 50 50 76 24 50ZM50 38 38 50 50 62 62 50Z')],
  maskan: [
    'tile',
    bar(26, 26, 21, 21, 5) + bar(53, 26, 21, 21, 5) + bar(26, 53, 21, 21, 5) + circle(63.5, 63.5, 10.5),
  ],
  keshavarzi: [
    'disc',
    path('M50 78C26 66 26 42 50 22 74 42 74 66 50 78Z') +
      '<path d="M50 40V80" stroke-width="4" class="cut"/>',
  ],
  refah: ['hexagon', ring(20, 8) + circle(50, 50, 7)],
  post: ['tile', path('M24 34H76L50 56Z') + path('M24 44 50 66 76 44V68H24Z')],
  sanat: ['octagon', turned(8, bar(46, 20, 8, 14, 2)) + ring(17, 8)],
  toseesaderat: ['disc', line('M30 60A20 20 0 0 1 70 60M41 60A9 9 0 0 1 59 60', 7)],
  taavon: ['tile', ring(14, 7, 40, 50) + ring(14, 7, 60, 50)],
  parsian: ['diamond', turned(4, circle(50, 33, 8)) + circle(50, 50, 5)],
  pasargad: ['disc', bar(27, 60, 46, 9, 2) + bar(33, 46, 34, 9, 2) + bar(39, 32, 22, 9, 2)],
  saman: ['disc', line('M26 44Q38 32 50 44T74 44M26 60Q38 48 50 60T74 60')],
  eghtesadnovin: [
    'tile',
    path('M28 72V28A44 44 0 0 1 72 72Z') + '<circle cx="40" cy="60" r="7" class="hole"/>',
  ],
  karafarin: ['hexagon', path('M50 24 72 62H28Z') + bar(32, 68, 36, 7)],
  sarmayeh: ['disc', bar(28, 52, 10, 20, 3) + bar(45, 40, 10, 32, 3) + bar(62, 28, 10, 44, 3)],
  sina: ['tile', turned(6, bar(46, 22, 8, 24))],
  shahr: ['disc', bar(30, 30, 40, 40, 8) + '<circle cx="50" cy="50" r="10" class="hole"/>'],
  day: ['disc', circle(50, 50, 12) + turned(8, bar(47, 22, 6, 12))],
  gardeshgari: ['octagon', path('M50 20 58 50 50 80 42 50Z') + path('M20 50 50 43 80 50 50 57Z')],
  iranzamin: ['disc', ring(24, 6) + path('M28 54Q50 38 72 54 66 72 50 73 34 72 28 54Z')],
  khavarmianeh: ['diamond', path('M30 54A20 20 0 0 1 70 54Z') + bar(30, 59, 40, 6)],
  mehriran: ['hexagon', turned(5, '<ellipse cx="50" cy="34" rx="8" ry="13"/>')],
  resalat: ['tile', line('M32 48 50 32 68 48M32 68 50 52 68 68')],
  melal: ['disc', turned(3, ring(12, 6, 50, 38))],
  markazi: [
    'octagon',
    turned(
      2,
      '<rect x="32" y="32" width="36" height="36" fill="none" stroke="#fff" stroke-width="6"/>',
      0,
    ).replace('rotate(180', 'rotate(45'),
  ],
  iranvenezuela: ['tile', path('M50 24A26 26 0 0 0 50 76Z') + line('M58 28A23 23 0 0 1 58 72', 6)],
  ayandeh: ['hexagon', path('M30 66 50 30 70 66 50 56Z')],
  tosee: ['disc', path('M30 70V50H50V30H70V70Z')],
  narvan: [
    'tile',
    path('M50 17C25 31 22 57 41 70 44 72 47 73 50 73Z') +
      '<path d="M50 17C75 31 78 57 59 70 56 72 53 73 50 73Z" fill="#ffc56b"/>' +
      '<path d="M50 32V86M50 60 38 49M50 60 62 49M50 46 42 39M50 46 58 39" stroke-width="4" class="cut"/>' +
      line('M50 72V85', 5),
  ],
  sepidar: [
    'tile',
    '<circle cx="50" cy="36" r="21" fill="#ff8f80"/>' +
      '<ellipse cx="50" cy="46" rx="9.5" ry="26" stroke-width="4" class="edge"/>' +
      '<ellipse cx="28" cy="54" rx="7" ry="17"/><ellipse cx="72" cy="54" rx="7" ry="17"/>' +
      line('M50 62V79M28 66V79M72 66V79M20 80H80', 4),
  ],
  baran: [
    'tile',
    path('M50 14C36 33 27 45 27 58A23 23 0 0 0 50 81Z') +
      '<path d="M50 14C64 33 73 45 73 58A23 23 0 0 1 50 81Z" fill="#7be6ea"/>' +
      path('M24 22C28 28 30 31 30 34A6 6 0 0 1 18 34C18 31 20 28 24 22Z') +
      path('M76 22C80 28 82 31 82 34A6 6 0 0 1 70 34C70 31 72 28 76 22Z'),
  ],
};

/** The sign alone, for a ground in the bank's colour. */
export const emblemSign = (code, ground = bankColors[code]) => {
  const sign = signs[code][1]
    .replaceAll('class="cut"', `fill="none" stroke="${ground}" stroke-linecap="round"`)
    .replaceAll('class="edge"', `stroke="${ground}"`)
    .replaceAll('class="hole"', `fill="${ground}"`);
  return `<g fill="#fff" fill-rule="evenodd">${sign}</g>`;
};

/** Its shape in white; the ground shows through what is cut out of it. */
export const emblemShape = code => {
  const shape = emblemSign(code, '#000').replace(/fill="#(?!000)\w+"/g, 'fill="#fff"');
  return `<mask id="shape">${shape}</mask><rect width="100" height="100" fill="#fff" mask="url(#shape)"/>`;
};

export const emblem = code => `
  <defs>${gradient(code, mix(bankColors[code], '#ffffff', 0.18), bankColors[code])}</defs>
  <g fill="url(#${code})" stroke="url(#${code})" stroke-width="0">${grounds[signs[code][0]]}</g>
  ${emblemSign(code)}`;
