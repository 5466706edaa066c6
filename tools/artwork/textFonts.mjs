// Cuts the Vazir faces down to the characters that the app can show.
import {readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import subsetFont from 'subset-font';
import {renameFont} from './renameFont.mjs';

const require = createRequire(import.meta.url);

const faces = {
  'Vazir-Regular': 'Vazir-Regular.ttf',
  'Vazir-Bold': 'Vazir-Bold.ttf',
  'Vazir-Regular-FD': 'Farsi-Digits/Vazir-Regular-FD.ttf',
};

// Latin, Arabic script with its joined forms, punctuation and direction marks, currencies, arrows, signs
const blocks = [
  [0x20, 0x17f],
  [0x600, 0x6ff],
  [0x2000, 0x206f],
  [0x20a0, 0x20bf],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2200, 0x22ff],
  [0xfb50, 0xfdff],
  [0xfe70, 0xfeff],
];
const characters = blocks
  .flatMap(([first, last]) => Array.from({length: last - first + 1}, (_, index) => first + index))
  .map(code => String.fromCodePoint(code))
  .join('');

for (const [family, file] of Object.entries(faces)) {
  const source = readFileSync(require.resolve(`vazir-font/dist/${file}`));
  const subset = await subsetFont(source, characters, {targetFormat: 'truetype'});
  const font = renameFont(subset, family, 'Copyright 2015 The Vazir Project Authors');
  writeFileSync(new URL(`../../src/theme/fonts/${family}.ttf`, import.meta.url), font);
  console.log(family, source.length, '→', font.length, 'bytes');
}
