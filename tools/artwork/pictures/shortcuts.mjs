// The signs of the launcher's shortcuts; a build lays them on its own colour. The launcher cuts off the outer third.
import {glyph} from './glyph.mjs';

const shapes = {topup: 'device-mobile-fill', bill: 'receipt-fill', otp: 'key-fill'};

export const shortcuts = Object.entries(shapes).map(([name, shape]) => ({
  file: `shortcuts/${name}`,
  width: 432,
  height: 432,
  svg: glyph(shape, {x: 216, y: 216, size: 180, colour: '#ffffff'}),
  scales: [1],
  colours: 16,
}));
