// Turns an SVG drawing into the PNG files of one picture.
import {mkdirSync} from 'node:fs';
import {dirname} from 'node:path';
import {fileURLToPath} from 'node:url';
import {Resvg} from '@resvg/resvg-js';
import sharp from 'sharp';

const project = fileURLToPath(new URL('../../', import.meta.url));
const fonts = new URL('../../src/theme/fonts/', import.meta.url);
const font = {
  fontFiles: ['Vazir-Regular', 'Vazir-Bold'].map(name => fileURLToPath(new URL(`${name}.ttf`, fonts))),
  loadSystemFonts: false,
};

const document = ({width, height, svg}) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0
    0 ${width} ${height}">${svg}</svg>`;

/** The width of a text in a font size of 1. */
export const textWidth = (text, family) => {
  const svg = `<text y="200" font-family="${family}" font-size="100">${text}</text>`;
  return new Resvg(document({width: 2000, height: 300, svg}), {font}).getBBox().width / 100;
};

/**
 * A picture has a `file` (without its ending), a `width` and a `height` in the app's units and its drawing
 * `svg`. `scales` are the densities it is drawn for, `colours` at most 256. Those that aren't the app's have a
 * `folder` of their own.
 */
export const render = async picture => {
  const {folder = 'src/Images', file, width, height, scales = [1, 3], colours = 128, opaque = false} = picture;
  for (const scale of scales) {
    const drawn = new Resvg(document(picture), {
      font,
      fitTo: {mode: 'width', value: Math.round(width * scale)},
    }).render();
    const path = `${project}${folder}/${file}${scale === 1 ? '' : `@${scale}x`}.png`;
    mkdirSync(dirname(path), {recursive: true});
    const png = sharp(drawn.asPng());
    if (opaque) png.flatten({background: '#fff'});
    await png.png({palette: colours > 0, colours, effort: 10, compressionLevel: 9, dither: 1}).toFile(path);
  }
  return height;
};
