/*
 * Draws a barcode or QR code in shades of grey and saves it as an uncompressed Y4M video with a
 * single frame.
 */
import {readFileSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;

/** Writes a film of one picture, a code in its middle: Chromium shows it in place of a camera. */
export const filmCode = async (
  text: string,
  file: string,
  format: 'QRCode' | 'Code128' = 'QRCode',
): Promise<void> => {
  const wasm = createRequire(__filename).resolve('zxing-wasm/writer/zxing_writer.wasm');
  // Hands over the module from the installed package, as the library would otherwise fetch it from
  // the network.
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(readFileSync(wasm)).buffer}});
  const {symbol} = await writeBarcode(text, {format});
  // Whole pixels per dot keep the edges sharp. A code of 29 by 29 dots gets min(288 / 29, 608 /
  // 29) = 9.9, so 9 pixels per dot.
  const scale = Math.floor(Math.min((HEIGHT * 0.6) / symbol.height, (WIDTH * 0.95) / symbol.width));
  const start = {x: (WIDTH - symbol.width * scale) / 2, y: (HEIGHT - symbol.height * scale) / 2};
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  for (let y = 0; y < symbol.height * scale; y++)
    for (let x = 0; x < symbol.width * scale; x++) {
      const dot = symbol.data[Math.floor(y / scale) * symbol.width + Math.floor(x / scale)];
      if (dot === 0) light[Math.floor(start.y + y) * WIDTH + Math.floor(start.x + x)] = 16;
    }
  // In 4:2:0 the two colour planes have a quarter of the picture's size each, together half. The
  // value 128 means no colour.
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420\nFRAME\n`);
  writeFileSync(file, Buffer.concat([header, light, noColour]));
};
