// The pictures of the banks that builds are made for.
import {bankColors} from '../../../src/theme/bankColors.ts';
import {textWidth} from '../render.mjs';
import {emblem, emblemShape, emblemSign} from './bankEmblems.mjs';
import {height, landscape, width} from './landscapes.mjs';
import {gradient, mix} from './svg.mjs';

const names = {
  narvan: ['بانک نارون', 'Narvan Bank'],
  sepidar: ['بانک سپیدار', 'Sepidar Bank'],
  baran: ['بانک باران', 'Baran Bank'],
};

const at = (x, y, size, part) => `<g transform="translate(${x} ${y}) scale(${size / 100})">${part}</g>`;
const text = (x, y, size, family, fill, content) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="${family}" font-size="${size}"
    fill="${fill}">${content}</text>`;

const customer = bank => {
  const colour = bankColors[bank];
  const [persian, english] = names[bank];
  const pale = share => mix(colour, '#ffffff', share);
  const name = (x, y, size) =>
    text(x, y, size, 'Vazir-Bold', colour, persian) +
    text(x, y + size * 0.85, size * 0.46, 'Vazir-Regular', pale(0.25), english);
  const picture = (file, wide, high, svg, more) => ({
    file: `customer/${bank}/${file}`,
    width: wide,
    height: high,
    svg,
    ...more,
  });
  const background = (file, wide, high, svg) =>
    picture(file, wide, high, svg, {scales: [1], colours: 256, opaque: true});

  // emblem and name side by side, centred
  const nameSize = Math.min(27, 118 / textWidth(persian, 'Vazir-Bold'));
  const nameWidth = textWidth(persian, 'Vazir-Bold') * nameSize;
  const start = (200 - nameWidth - 10 - 66) / 2;
  const mainLogo =
    name(start + nameWidth / 2, 52, nameSize) + at(start + nameWidth + 10, 17, 66, emblem(bank));

  const waves = high => `
    <defs>${gradient('top', pale(0.72), pale(0.9))}</defs>
    <rect width="720" height="${high}" fill="#fff"/>
    <path d="M0 0H720V${high * 0.8}C600 ${high * 1.02} 480 ${high * 0.98} 360 ${high * 0.86}
      S120 ${high * 0.7} 0 ${high * 0.86}Z" fill="${pale(0.93)}"/>
    <path d="M0 0H720V${high * 0.62}C600 ${high * 0.5} 480 ${high * 0.6} 360 ${high * 0.74}
      S120 ${high * 0.92} 0 ${high * 0.7}Z" fill="url(#top)"/>
    <circle cx="360" cy="0" r="${high * 0.62}" fill="#fff" fill-opacity=".22"/><circle cx="360" cy="0"
      r="${high * 0.4}" fill="#fff" fill-opacity=".25"/>`;

  const rings = [58, 46].map(
    (r, index) =>
      `<circle cx="180" cy="62" r="${r}" fill="${colour}" fill-opacity="${0.08 + index * 0.06}"/>`,
  );
  const code = x =>
    `<rect x="${x - 42}" y="50" width="84" height="24" rx="12" fill="#fff" stroke="${pale(0.7)}"
      stroke-width="1.5"/>` +
    [-24, -8, 8, 24].map(dx => `<circle cx="${x + dx}" cy="62" r="3.5" fill="${pale(0.2)}"/>`).join('');

  const icon = size => at((1024 - size) / 2, (1024 - size) / 2, size, emblemSign(bank));
  const iconGround = `<defs>${gradient('g', pale(0.16), colour)}</defs><rect width="1024" height="1024"
    fill="url(#g)"/>`;

  return [
    picture('text-less-logo', 48, 48, at(0, 0, 48, emblem(bank))),
    picture(
      'logo-small',
      70,
      70,
      at(13, 0, 44, emblem(bank)) + text(35, 61, 13, 'Vazir-Bold', colour, persian),
    ),
    picture('main-logo', 200, 100, mainLogo),
    picture('splash-logo', 180, 180, at(40, 8, 100, emblem(bank)) + name(90, 142, 25)),
    picture('otp-login-header', 360, 120, at(146, 4, 68, emblem(bank)) + name(180, 96, 19)),
    picture(
      'otp-main-header',
      360,
      124,
      rings.join('') + code(66) + code(294) + at(148, 30, 64, emblem(bank)),
    ),
    background('home-background', 720, 300, waves(300)),
    background('otp-home-background', 720, 1280, waves(620).replace('height="620"', 'height="1280"')),
    background('loginBg', width, height, landscape(bank, colour)),
    picture('app-icon', 1024, 1024, iconGround + icon(820), {scales: [1], colours: 256, opaque: true}),
    picture('adaptive-icon', 1024, 1024, icon(560), {scales: [1], colours: 64}),
    // The phone takes its transparency alone, and colours it.
    picture('notification-icon', 96, 96, at(-12, -12, 120, emblemShape(bank)), {scales: [1], colours: 16}),
  ];
};

export const customers = Object.keys(names).flatMap(customer);
