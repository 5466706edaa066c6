import {readFileSync} from 'node:fs';
import {join} from 'node:path';

// From the text of the table, for a platform sees its own glyphs only.
const table = readFileSync(join(__dirname, 'Icons.ts'), 'utf8');

/** The code points that a font file has glyphs for: its table "cmap", format 4. */
const codePointsOf = (name: string): number[] => {
  const font = readFileSync(join(__dirname, 'fonts', `${name}.ttf`));
  const cmap = font.readUInt32BE(font.indexOf('cmap') + 8);
  const offsets = Array.from({length: font.readUInt16BE(cmap + 2)}, (_, index) =>
    font.readUInt32BE(cmap + 8 + 8 * index),
  );
  const start = cmap + offsets.find(offset => font.readUInt16BE(cmap + offset) === 4)!;
  const size = font.readUInt16BE(start + 6);
  return Array.from({length: size / 2}, (_, index) => start + 14 + 2 * index).flatMap(end => {
    const last = font.readUInt16BE(end);
    const first = font.readUInt16BE(end + size + 2);
    return last === 0xffff ? [] : Array.from({length: last - first + 1}, (_, index) => first + index);
  });
};

it.each([
  ['kolvaFontIcon', /'E([0-9a-f]{3})'/gi],
  ['kolvaicon', /'V2_e([0-9a-f]{3})'/gi],
])('%s holds a glyph for each code of the table, and no other', (font, code) => {
  const named = new Set([...table.matchAll(code)].map(([, digits]) => parseInt(`e${digits}`, 16)));
  expect([...named].sort()).toEqual(codePointsOf(font).sort());
});
