// Shows every glyph (through the real fonts) and every picture on a few pages, to look at after drawing.
import {execFileSync} from 'node:child_process';
import {mkdirSync, readFileSync, readdirSync, statSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, relative} from 'node:path';
import {fileURLToPath} from 'node:url';

const theme = fileURLToPath(new URL('../../src/theme/', import.meta.url));
const images = fileURLToPath(new URL('../../src/Images/', import.meta.url));
const output = join(tmpdir(), 'artwork');

const style = `
  @font-face {font-family: kolvaFontIcon; src: url(file://${theme}fonts/kolvaFontIcon.ttf)}
  @font-face {font-family: kolvaicon; src: url(file://${theme}fonts/kolvaicon.ttf)}
  body {margin: 12px; font: 11px sans-serif; color: #444; background: #fff}
  main {display: flex; flex-wrap: wrap; gap: 8px}
  h2 {width: 100%; margin: 6px 0 0; font-size: 14px}
  figure {margin: 0; width: 104px; text-align: center; overflow-wrap: anywhere}
  span {white-space: nowrap}
  i {font-style: normal; font-size: 40px; line-height: 48px; color: #223}
  i + i {font-size: 20px; margin: 0 6px}
  .picture {width: auto; max-width: 360px}
  .picture img {max-width: 360px; max-height: 360px}
  .checked img {background: repeating-conic-gradient(#fff 0 25%, #eef0f2 0 50%) 0 0 / 16px 16px}`;

const glyph = code => {
  const font = code.startsWith('V2_') ? 'kolvaicon' : 'kolvaFontIcon';
  const character = `&#x${code.replace('V2_', '')};`;
  const one = `<i style="font-family: ${font}">${character}</i>`;
  return `<span>${one}${one}</span>`;
};

// One figure for each line of the table that names a glyph, a heading for each that opens a group.
const glyphs = readFileSync(`${theme}Icons.ts`, 'utf8')
  .split('\n')
  .map(line => {
    const name = /^ +(\w+): /.exec(line)?.[1];
    const codes = line.match(/(?:V2_e|E)[0-9a-fA-F]{3}/g);
    if (name && codes) return `<figure>${codes.map(glyph).join('')}<br>${name}</figure>`;
    return name && line.endsWith('{') ? `<h2>${name}</h2>` : '';
  });

const files = folder =>
  readdirSync(folder).flatMap(name => {
    const path = join(folder, name);
    return statSync(path).isDirectory() ? files(path) : [path];
  });

const pictures = folder =>
  files(join(images, folder))
    .filter(path => !path.includes('@'))
    .map(path => {
      const size = Math.ceil(statSync(path).size / 1024);
      const sharp = path.replace('.png', '@3x.png');
      const best = files(join(images, folder)).includes(sharp)
        ? `srcset="file://${path} 1x, file://${sharp} 2x"`
        : '';
      const name = relative(join(images, folder), path);
      const image = `<img src="file://${path}" ${best}>`;
      return `<figure class="picture checked">${image}<br>${name} ${size} kB</figure>`;
    });

const draw = (name, content, height) => {
  const page = join(output, `${name}.html`);
  writeFileSync(
    page,
    `<!doctype html><meta charset="utf-8"><style>${style}</style><main>${content.join('')}</main>`,
  );
  const options = ['--headless', '--no-sandbox', '--hide-scrollbars', '--force-device-scale-factor=2'];
  const screenshot = `--screenshot=${join(output, `${name}.png`)}`;
  execFileSync('chromium', [...options, `--window-size=1000,${height}`, screenshot, `file://${page}`], {
    stdio: 'ignore',
  });
  console.log(join(output, `${name}.png`));
};

mkdirSync(output, {recursive: true});
const half = glyphs.findIndex(line => line.includes('<h2>homeButtons<'));
draw('glyphs-1', glyphs.slice(0, half), 1250);
const last = glyphs.findIndex(line => line.includes('<h2>otpType<'));
draw('glyphs-2', glyphs.slice(half, last), 1400);
draw('glyphs-3', glyphs.slice(last), 2000);
for (const folder of readdirSync(images)) {
  if (folder === 'customer')
    for (const bank of readdirSync(join(images, folder))) draw(bank, pictures(join(folder, bank)), 1500);
  else draw(folder, pictures(folder), folder === 'bankLogos' ? 2400 : 1000);
}
