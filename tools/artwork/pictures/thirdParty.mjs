// Kinds of bills and mobile operators: a white sign on a coloured disc.
import {glyph} from './glyph.mjs';
import {gradient} from './svg.mjs';

const size = 48;

const disc = (shape, colour, light = colour) => `
  <defs>${gradient('g', light, colour)}</defs>
  <circle cx="24" cy="24" r="23" fill="url(#g)"/>
  ${glyph(shape, {x: 24, y: 24, size: 28, colour: '#fff'})}`;

const plain = (shape, colour) => glyph(shape, {x: 24, y: 24, size: 42, colour});

const drawings = {
  unknown: disc('file-text-fill', '#8d99a6', '#a9b4bf'),
  gas: disc('flame-fill', '#f0525a', '#ff7d83'),
  electricity: disc('lightning-fill', '#f2b203', '#ffd03c'),
  water: disc('drop-fill', '#27b0ea', '#5fcdfb'),
  'immobile-phone': disc('phone-fill', '#1a94ca', '#3fb0e2'),
  'municipality-due': disc('buildings-fill', '#18aa6d', '#3cc98d'),
  police: disc('police-car-fill', '#004c9a', '#2a73c0'),
  tax: disc('percent-bold', '#18aa6d', '#3cc98d'),
  mobile: disc('device-mobile-fill', '#3d75ab', '#5f95c9'),
  irancell: disc('sim-card-fill', '#f3ba00', '#ffd440'),
  rightell: disc('broadcast-fill', '#920e61', '#b83286'),
  hamrahaval: disc('cell-tower-fill', '#2fb3ba', '#5fd3da'),
  'operator-irancel': plain('sim-card-fill', '#f3ba00'),
  'operator-rightel': plain('broadcast-fill', '#920e61'),
  'operator-hamrahaval': plain('cell-tower-fill', '#2fb3ba'),
  'error-bill-item': disc('warning-fill', '#ef5b52', '#fb857d'),
};

export const thirdParty = Object.entries(drawings).map(([name, svg]) => ({
  file: `thirdParty/${name}`,
  width: size,
  height: size,
  svg,
  colours: 64,
}));
