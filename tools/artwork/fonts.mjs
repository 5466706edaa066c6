// Draws the two icon fonts of src/theme/fonts/ from the table in glyphs.mjs.
import {writeFileSync} from 'node:fs';
import {Readable} from 'node:stream';
import {SVGIcons2SVGFontStream} from 'svgicons2svgfont';
import svg2ttf from 'svg2ttf';
import * as fonts from './glyphs.mjs';
import {shapeSvg} from './shape.mjs';

const folder = new URL('../../src/theme/fonts/', import.meta.url);

const svgFont = async (fontName, glyphs) => {
  // A square em without a descent: the glyph stands in the middle of its line.
  const font = new SVGIcons2SVGFontStream({
    fontName,
    fontHeight: 1024,
    descent: 0,
    fixedWidth: true,
    log() {},
  });
  for (const [code, shape] of Object.entries(glyphs)) {
    const unicode = [String.fromCodePoint(parseInt(code, 16))];
    font.write(Object.assign(Readable.from([shapeSvg(shape)]), {metadata: {name: code, unicode}}));
  }
  font.end();
  return (await font.toArray()).join('');
};

for (const [name, glyphs] of Object.entries(fonts)) {
  const ttf = svg2ttf(await svgFont(name, glyphs), {ts: 0, version: '1.0', description: 'Icons of the app'});
  writeFileSync(new URL(`${name}.ttf`, folder), ttf.buffer);
  console.log(name, Object.keys(glyphs).length, 'glyphs', ttf.buffer.length, 'bytes');
}
