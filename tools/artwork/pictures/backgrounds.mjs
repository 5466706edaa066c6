// The backgrounds that all builds share. They are translucent or pale, so that the build's colour and the
// text on them keep their strength.

import {gradient} from './svg.mjs';

const picture = (name, width, height, svg, more) => ({
  file: `background/${name}`,
  width,
  height,
  svg,
  scales: [1],
  colours: 256,
  ...more,
});

const rings = (x, y, radii, colour, opacity) =>
  radii
    .map(r => `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" fill-opacity="${opacity}"/>`)
    .join('');

const whiteOut = `
  <defs><linearGradient id="g" x2="0" y2="1">
    <stop stop-color="#fff" stop-opacity="0"/><stop offset=".35" stop-color="#fff" stop-opacity=".55"/>
    <stop offset=".7" stop-color="#fff" stop-opacity=".94"/><stop offset="1" stop-color="#fff"/>
  </linearGradient></defs><rect width="8" height="200" fill="url(#g)"/>`;

const cardAndDeposit = `
  <defs>
    ${gradient('night', '#000', '#000', [0, 0.28])}
    ${gradient('light', '#fff', '#fff', [0.11, 0.03])}
  </defs>
  <rect width="720" height="1280" fill="url(#night)"/>
  <circle cx="360" cy="-120" r="620" fill="url(#light)"/><circle cx="360" cy="-160" r="470"
    fill="url(#light)"/>
  <circle cx="360" cy="-200" r="330" fill="url(#light)"/>`;

const drawer = `
  <defs>${gradient('near', '#fff', '#fff', [0.34, 0.04])}</defs>
  ${rings(320, -40, [360, 270, 180], '#fff', 0.12)}
  <path d="M0 250C110 190 210 190 320 240S530 290 640 250V400H0Z" fill="url(#near)"/>
  <path d="M0 310C120 350 220 340 320 300S520 260 640 310V400H0Z" fill="url(#near)"/>`;

const card = `
  <path d="M0 150C120 90 240 90 360 130S600 170 720 130V240H0Z" fill="#c9d6e4" fill-opacity=".5"/>
  <path d="M0 190C120 220 240 210 360 180S600 150 720 190V240H0Z" fill="#b3c4d6" fill-opacity=".55"/>
  ${rings(360, 0, [150, 100], '#c9d6e4', 0.28)}`;

const corner = turn =>
  `<path d="M-234-150V-204a30 30 0 0 1 30-30H-150" fill="none" stroke="#fff" stroke-width="12"
    stroke-linecap="round" transform="translate(360 600) rotate(${turn})"/>`;
const qrScan = `
  <path d="M0 0H720V1280H0ZM156 366a30 30 0 0 0-30 30V804a30 30 0 0 0 30 30H564a30 30 0 0 0 30-30V396a30 30
    0 0 0-30-30Z" fill="#000" fill-opacity=".55" fill-rule="evenodd"/>
  ${[0, 90, 180, 270].map(corner).join('')}`;

const row = (y, label, width) => `
  <rect x="${360 - width / 2}" y="${y}" width="${width}" height="2" fill="#bccddd"/>
  <rect x="${360 - label / 2}" y="${y - 22}" width="${label}" height="9" rx="4.5" fill="#d6e1ec"/>`;
const sayadiCheque = `
  <defs>${gradient('g', '#f6fafd', '#e3ecf5')}
    <clipPath id="sheet"><rect x="3" y="3" width="714" height="324" rx="22"/></clipPath></defs>
  <rect x="3" y="3" width="714" height="324" rx="22" fill="url(#g)"/>
  <g clip-path="url(#sheet)" fill="none" stroke="#cfdbe8" stroke-opacity=".55" stroke-width="1.5">
    ${Array.from(
      {length: 15},
      (_, index) => `<ellipse cx="360" cy="165" rx="${150 + index * 24}"
      ry="${40 + index * 15}"/>`,
    ).join('')}
  </g>
  <rect x="3" y="3" width="714" height="324" rx="22" fill="none" stroke="#c3d2e1" stroke-width="3"/>
  <rect x="32" y="30" width="56" height="56" rx="10" fill="#cddae7"/><rect x="632" y="30" width="56"
    height="56" rx="10" fill="#cddae7"/>
  <circle cx="60" cy="58" r="14" fill="#f3f7fb"/><path d="M644 42h13v13h-13ZM663 42h13v13h-13ZM644
    61h13v13h-13ZM667 65h9v9h-9Z" fill="#f3f7fb"/>
  ${row(74, 190, 360)}${row(138, 120, 620)}${row(200, 170, 620)}
  <path d="M300 262c22-36 42-36 44-8s24 14 36 2 24-14 52 2" fill="none" stroke="#a9bdd1" stroke-width="4"
    stroke-linecap="round"/>
  ${Array.from(
    {length: 16},
    (_, index) => `<rect x="${124 + index * 30}" y="286" width="22" height="22"
    rx="5" fill="#fff" stroke="#c3d2e1" stroke-width="1.5"/>`,
  ).join('')}`;

export const backgrounds = [
  picture('gradient', 8, 200, whiteOut, {colours: 0}),
  picture('cardAndDeposit', 720, 1280, cardAndDeposit),
  picture('drawer', 640, 400, drawer),
  picture('card', 720, 240, card),
  picture('qrScan', 720, 1280, qrScan, {colours: 16}),
  picture('sayadiCheque', 720, 330, sayadiCheque),
];
