// Gives the SVG of a shape named in glyphs.mjs.
import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import PathKitInit from 'pathkit-wasm/bin/pathkit.js';

const require = createRequire(import.meta.url);
const PathKit = await PathKitInit({
  wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')),
});

// A font holds filled outlines only, so the lines of our own drawings become outlines.
const outline = d => {
  const path = PathKit.FromSVGString(d);
  path.stroke({width: 16, join: PathKit.StrokeJoin.ROUND, cap: PathKit.StrokeCap.ROUND});
  const result = path.toSVGString();
  path.delete();
  return result;
};

const ownShape = name => {
  const svg = readFileSync(new URL(`shapes/${name}.svg`, import.meta.url), 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"( stroke="none")?/g)];
  const d = paths.map(([, data, filled]) => (filled ? data : outline(data))).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256"><path d="${d}"/></svg>`;
};

export const shapeSvg = shape => {
  if (shape.startsWith('own/')) return ownShape(shape.slice('own/'.length));
  const style = /-(fill|bold)$/.exec(shape)?.[1] ?? 'regular';
  return readFileSync(require.resolve(`@phosphor-icons/core/assets/${style}/${shape}.svg`), 'utf8');
};
