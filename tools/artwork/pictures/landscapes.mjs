// The landscape behind each bank's login: elms, white poplars, or rain over a lake.

import {gradient, mix} from './svg.mjs';

export const width = 720;
export const height = 1440;

/** The height of a range of hills at x. */
const hill = (base, swing, phase) => x =>
  base + swing * Math.sin(x / 130 + phase) + swing * 0.4 * Math.sin(x / 61 + phase * 2);

const range = (line, fill) => {
  const points = Array.from(
    {length: width / 8 + 1},
    (_, index) => `${index * 8} ${line(index * 8).toFixed(1)}`,
  );
  return `<path d="M${points.join('L')}V${height}H0Z" fill="${fill}"/>`;
};

const elm = fill => `
  <path d="M-4 4C-3-30-6-44-26-66M4 4C3-30 6-44 26-66M0 0V-70" fill="none" stroke="${fill}" stroke-width="7"
    stroke-linecap="round"/>
  <g fill="${fill}"><circle cx="-34" cy="-76" r="25"/><circle cx="34" cy="-76" r="25"/><circle cx="-18"
    cy="-102" r="27"/><circle cx="20" cy="-102" r="27"/><circle cy="-80" r="28"/><circle cy="-122" r="22"/>
    </g>`;
const poplar = fill =>
  `<path d="M0 4V-60" stroke="${fill}" stroke-width="5"/>
    <path d="M0-178C20-140 22-60 0-22-22-60-20-140 0-178Z" fill="${fill}"/>`;
const planted = (line, part, places) =>
  places
    .map(([x, size]) => `<g transform="translate(${x} ${line(x) + 6}) scale(${size})">${part}</g>`)
    .join('');

const far = hill(560, 26, 0.4);
const middle = hill(690, 30, 2.1);
const near = hill(860, 34, 4);
const front = hill(1120, 40, 5.6);

const cloud = (x, y, size, opacity) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="#fff" fill-opacity="${opacity}"><path d="M-90
    30a34 34 0 0 1 0-68 52 52 0 0 1 94-26 40 40 0 0 1 66 26 34 34 0 0 1 20 68Z"/></g>`;

/** Lines of rain, spread evenly without a pattern. */
const rain = colour =>
  Array.from({length: 90}, (_, index) => {
    const x = Math.round(((index * 0.7549) % 1) * width);
    const y = Math.round(350 + ((index * 0.5698) % 1) * 480);
    const opacity = 0.35 + (index % 3) * 0.2;
    return `<path d="M${x} ${y}v${26 + (index % 4) * 9}" stroke="${colour}" stroke-opacity="${opacity}"/>`;
  }).join('');

const ripple = (x, y, size) =>
  [1, 0.6, 0.22]
    .map(part => `<ellipse cx="${x}" cy="${y}" rx="${size * part}" ry="${size * part * 0.24}"/>`)
    .join('');

const sun = colour => `
  <circle cx="360" cy="430" r="210" fill="${colour}" fill-opacity=".14"/><circle cx="360" cy="430" r="150"
    fill="${colour}" fill-opacity=".2"/>
  <circle cx="360" cy="430" r="92" fill="${colour}"/>`;

/** What stands on the horizon and behind each range of hills. */
const growth = {
  narvan: shade => ({
    sky: sun('#ffc56b'),
    far: planted(far, elm(shade[0]), [
      [90, 0.5],
      [168, 0.62],
      [560, 0.6],
      [650, 0.48],
    ]),
    middle: planted(middle, elm(shade[1]), [
      [60, 0.95],
      [610, 1.15],
    ]),
    near: planted(near, elm(shade[2]), [[170, 1.7]]),
    front: '',
  }),
  sepidar: shade => ({
    sky: sun('#ff9d8f'),
    far: planted(far, poplar(shade[0]), [
      [60, 0.6],
      [100, 0.75],
      [140, 0.62],
      [560, 0.66],
      [600, 0.8],
      [642, 0.64],
    ]),
    middle: planted(middle, poplar(shade[1]), [
      [36, 1.1],
      [92, 1.3],
      [590, 1.2],
      [650, 1.4],
      [704, 1.1],
    ]),
    near: planted(near, poplar(shade[2]), [
      [130, 1.9],
      [210, 1.6],
      [520, 1.5],
    ]),
    front: '',
  }),
  baran: shade => ({
    sky: cloud(190, 330, 1.25, 0.75) + cloud(520, 280, 1.6, 0.9) + cloud(360, 400, 1.1, 0.6),
    far: '',
    middle: '',
    near: `<g stroke-width="4" stroke-linecap="round">${rain('#e4fafd')}</g>`,
    front: `<g fill="none" stroke="#6fe3e6" stroke-opacity=".5" stroke-width="4">
      ${ripple(190, 960, 90)}${ripple(540, 1010, 120)}${ripple(400, 920, 50)}</g>`,
  }),
};

export const landscape = (bank, colour) => {
  const shade = [mix(colour, '#ffffff', 0.34), colour, mix(colour, '#000000', 0.32)];
  const on = growth[bank](shade);
  return `
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="${mix(colour, '#ffffff', 0.88)}"/>
        <stop offset=".42" stop-color="${mix(colour, '#ffffff', 0.55)}"/>
      </linearGradient>
      ${gradient('ground', shade[2], mix(colour, '#000000', 0.5))}
    </defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    ${on.sky}
    ${on.far}${range(far, shade[0])}
    ${on.middle}${range(middle, shade[1])}
    ${on.near}${range(near, 'url(#ground)')}
    ${on.front}${range(front, mix(colour, '#000000', 0.66))}`;
};
