// The signs of the bottom tabs. The tab bar gives them their colour.
import {glyph} from './glyph.mjs';

const shapes = {home: 'house', dashboard: 'chart-donut', zelvo: 'puzzle-piece', profile: 'user'};

const tab = (file, shape) => ({
  file: `bottomTabs/${file}`,
  width: 24,
  height: 24,
  svg: glyph(shape, {x: 12, y: 12, size: 24, colour: '#787878'}),
  colours: 32,
});

export const bottomTabs = Object.entries(shapes).flatMap(([name, shape]) => [
  tab(name, shape),
  tab(`${name}-active`, `${shape}-fill`),
]);
