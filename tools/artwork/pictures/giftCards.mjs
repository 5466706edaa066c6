// The pictures that the sandbox bank offers for its gift cards. They keep to the top and the sides: the card's text
// stands in the middle, its number at the foot.

import {gradient} from './svg.mjs';

const WIDTH = 640;
const HEIGHT = 396;

const picture = (name, [from, to], svg) => ({
  folder: 'bank/data',
  file: `giftCardPictures/${name}`,
  width: WIDTH,
  height: HEIGHT,
  svg: `<defs>${gradient('ground', from, to)}</defs><rect width="${WIDTH}" height="${HEIGHT}"
    fill="url(#ground)"/>${svg}`,
  scales: [1],
  colours: 64,
});

const at = (x, y, size, svg, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${svg}</g>`;

/** Spread evenly without a pattern, where no text stands. */
const scatter = (count, draw) =>
  Array.from({length: count}, (_, index) => {
    const x = ((index * 0.7549 + 0.1) % 1) * WIDTH;
    const y = ((index * 0.5698 + 0.3) % 1) * HEIGHT;
    const isInTheWay = y > 285 || (Math.abs(x - WIDTH / 2) < 210 && y > 90);
    return isInTheWay ? '' : draw(x, y, index);
  }).join('');

const balloon = colour => `
  <path d="M0 62C-14 100 14 130-4 175" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="2.5"/>
  <path d="M0 56L-8 68H8Z" fill="${colour}"/>
  <ellipse rx="46" ry="58" fill="${colour}"/>
  <ellipse cx="-16" cy="-22" rx="9" ry="15" fill="#fff" fill-opacity=".45" transform="rotate(24 -16 -22)"/>`;
const CONFETTI = ['#ff8fa3', '#ffd166', '#7bdff2', '#b8a1ff'];
const birthday = `
  ${scatter(70, (x, y, index) =>
    at(
      x,
      y,
      1,
      `<rect width="${index % 2 ? 14 : 8}" height="7" rx="3" fill="${CONFETTI[index % 4]}"/>`,
      index * 47,
    ),
  )}
  ${at(50, 84, 0.85, balloon('#ff6b81'), -8)}${at(110, 46, 0.6, balloon('#ffb84d'), 6)}
  ${at(590, 78, 0.85, balloon('#7a6ff0'), 8)}${at(532, 42, 0.58, balloon('#39b8c9'), -6)}`;

const blossom = (petal, heart) => `
  ${[0, 72, 144, 216, 288]
    .map(turn => `<ellipse cy="-17" rx="13" ry="17" fill="${petal}" transform="rotate(${turn})"/>`)
    .join('')}
  <circle r="8" fill="${heart}"/>`;
const branch = `
  <path d="M0 0C70 18 130 20 250 8M70 16C96 44 120 56 160 62M140 18C170-4 190-8 214-14" fill="none"
    stroke="#8a6650" stroke-width="7" stroke-linecap="round"/>
  ${[
    [46, 12, 1],
    [98, 34, 0.8],
    [160, 62, 1.1],
    [132, 16, 0.9],
    [214, -14, 0.85],
    [250, 8, 1.1],
    [190, 14, 0.7],
  ]
    .map(([x, y, size]) => at(x, y, size, blossom('#ffc2d4', '#f2789f'), x))
    .join('')}`;
const spring = `
  ${at(-6, 34, 1, branch, 4)}<g transform="translate(646 26) scale(-.9 .9)">${branch}</g>
  ${scatter(26, (x, y, index) =>
    at(x, y, 0.5, '<ellipse rx="13" ry="8" fill="#ffc2d4" fill-opacity=".8"/>', index * 61),
  )}`;

const pomegranate = `
  <path d="M-22-64L-12-88L0-72L12-88L22-64Z" fill="#a3122f"/>
  <circle r="68" fill="#d02543"/>
  <path d="M-50-46A68 68 0 0 0-30 61A90 90 0 0 1-50-46Z" fill="#fff" fill-opacity=".16"/>
  <path d="M8-46C54-38 58 26 22 48C-8 34-18-20 8-46Z" fill="#ffe3d6"/>
  ${[
    [12, -28],
    [26, -14],
    [8, -8],
    [22, 6],
    [36, 4],
    [12, 16],
    [28, 26],
    [18, 36],
  ]
    .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="6.5" ry="8" fill="#c2183a"/>`)
    .join('')}`;
const star = '<path d="M0-10L2.6-2.6L10 0L2.6 2.6L0 10L-2.6 2.6L-10 0L-2.6-2.6Z" fill="#ffe9b8"/>';
const yalda = `
  ${scatter(44, (x, y, index) => at(x, y, 0.35 + (index % 4) * 0.2, star))}
  <path d="M560 40A52 52 0 1 0 602 118A62 62 0 0 1 560 40Z" fill="#ffe9b8"/>
  ${at(96, 104, 0.85, pomegranate, -10)}${at(14, 166, 0.65, pomegranate, 14)}`;

const heart = (colour, opacity) =>
  `<path d="M0 34C-64-8-40-54-12-42C-4-39 0-30 0-26C0-30 4-39 12-42C40-54 64-8 0 34Z" fill="${colour}"
    fill-opacity="${opacity}"/>`;
const love = `
  ${scatter(34, (x, y, index) => at(x, y, 0.3 + (index % 4) * 0.12, heart('#fff', 0.22), (index % 5) * 9 - 18))}
  ${at(70, 96, 1.9, heart('#fff', 0.16), -16)}${at(570, 290, 2.4, heart('#fff', 0.12), 14)}
  ${at(580, 80, 1.3, heart('#fff', 0.3), 12)}${at(40, 300, 1.6, heart('#fff', 0.12), -10)}`;

const daisy = `
  ${Array.from(
    {length: 12},
    (_, index) => `<ellipse cy="-40" rx="10" ry="26" fill="#fff" transform="rotate(${index * 30})"/>`,
  ).join('')}
  <circle r="19" fill="#ffc533"/><circle r="11" fill="#f5a623"/>`;
const leaf = '<path d="M0 0C26-34 74-34 104 0C74 30 26 30 0 0Z" fill="#5fae7b"/>';
const thanks = `
  ${at(28, 40, 1, leaf, 24)}${at(52, 18, 0.9, leaf, 62)}${at(612, 40, 1, leaf, 130)}${at(590, 18, 0.9, leaf, 168)}
  ${at(44, 44, 1.15, daisy)}${at(140, 26, 0.7, daisy, 12)}${at(34, 146, 0.6, daisy, 20)}
  ${at(600, 40, 1.05, daisy, 8)}${at(508, 22, 0.6, daisy)}${at(612, 136, 0.65, daisy, 10)}`;

const ribbon = `<rect x="-20" y="-300" width="40" height="600" fill="#f5b93a"/>
  <rect x="-20" y="-300" width="6" height="600" fill="#fff" fill-opacity=".3"/>`;
const loop = '<path d="M0 0C-34-52-96-52-92-8C-90 26-34 22 0 0Z" fill="#ffd166"/>';
const present = `
  ${scatter(70, (x, y) => `<circle cx="${x}" cy="${y}" r="6" fill="#fff" fill-opacity=".14"/>`)}
  ${at(100, 96, 1, ribbon, 45)}
  ${at(
    100,
    96,
    0.95,
    `<path d="M0 0L-40 92L-14 80L0 98L12 60ZM0 0L40 92L52 68L76 76Z" fill="#e5a526"/>
    ${loop}<g transform="scale(-1 1)">${loop}</g><circle r="18" fill="#e5a526"/>`,
    -45,
  )}`;

export const giftCards = [
  picture('present', ['#2f7f8c', '#1f5f78'], present),
  picture('birthday', ['#fff3e6', '#ffe1ea'], birthday),
  picture('spring', ['#eaf8f4', '#d3eef3'], spring),
  picture('love', ['#dc5f85', '#b93a64'], love),
  picture('thanks', ['#cdeedd', '#a9ddc3'], thanks),
  picture('yalda', ['#2b1438', '#5b1735'], yalda),
];
