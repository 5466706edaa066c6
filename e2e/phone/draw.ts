/*
 * Turns the phone's tree of laid-out views into one HTML page, given as a string. `drawScreen`
 * writes the styles, then `draw` goes down the tree and makes a box for each view, which holds its
 * picture, its text and its children's boxes. Lengths from props are multiplied by the view's
 * scale and measures of text divided by a unit, so that both end in the page's pixels. Fonts and
 * the app's own pictures are put into the page as data.
 */
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {beginOfLine, textUnit, type Device} from './layout/layOut';
import type {NativeView, Rect} from './layout/nativeViews';
import {FAMILIES, FONTS} from './layout/texts';

const SOURCE = path.resolve(__dirname, '../../src');

const dataOf = (file: string): string => readFileSync(file).toString('base64');

/** Android names a picture by its place in the app, an iPhone gives its path: both lead to the same letters. */
const lettersOf = (name: string): string =>
  name
    .replace(/^.*\/assets\//, '')
    .replace(/(?:@\dx)?\.\w+$/, '')
    .toLowerCase()
    .replace(/[^\da-z]/g, '');

const pictures = new Map(
  readdirSync(SOURCE, {recursive: true, encoding: 'utf8'})
    .filter(name => /\.(?:png|jpg|webp)$/.test(name))
    .map(name => [lettersOf(`src/${name}`), path.join(SOURCE, name)]),
);

/**
 * The ampersand goes first, or those that the other two steps bring in would be escaped again.
 */
const escape = (text: string): string =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

/** React Native writes a colour as a number: first how solid it is, then red, green and blue. */
const colorOf = (value: unknown): string => {
  if (typeof value !== 'number') return 'transparent';
  const bits = value >>> 0;
  // CSS wants the opacity last: 0x80ff0000 becomes #ff000080. The outer shift makes the number
  // unsigned again, and black, 0xff000000, needs the padding to become #000000ff.
  return `#${(((bits << 8) | (bits >>> 24)) >>> 0).toString(16).padStart(8, '0')}`;
};

/**
 * Both rectangles count from the same origin, but CSS counts from the parent: a view at 40 within
 * one at 16 gets 24px.
 */
const placeOf = ({left, top, width, height}: Rect, around: Rect): string =>
  `left:${left - around.left}px;top:${top - around.top}px;width:${width}px;height:${height}px`;

const FITS: Record<string, string> = {contain: 'contain', stretch: 'fill', center: 'none'};

const drawPicture = ({box, props}: NativeView): string => {
  const source = (props.source ?? props.src) as {uri?: string}[] | {uri?: string} | undefined;
  const uri = box.view.kind.includes('Image') && (Array.isArray(source) ? source[0] : source)?.uri;
  if (!uri) return '';
  const file = pictures.get(lettersOf(uri));
  const fit = FITS[String(props.resizeMode)] ?? 'cover';
  return `<img src="${file ? `data:image/png;base64,${dataOf(file)}` : escape(uri)}" style="object-fit:${fit}">`;
};

const drawText = ({box, props, scale, height}: NativeView, device: Device): string => {
  const {text, pieces = [], insets} = box;
  if (!text) return '';
  const unit = textUnit(device) / scale;
  const isField = 'placeholder' in props;
  // A field with one line has it in its middle.
  const top = isField && !props.multiline ? (height - text.height / unit) / 2 : insets[1] * scale;
  return text.lines
    .map(line => {
      // Where the current piece begins in the whole text, as lines count their start and end
      // there. With the pieces "Hello " and "world", a line from 3 to 8 takes "lo " and then "wo".
      // Without `Math.max`, a negative number would count from the piece's end.
      let from = 0;
      const parts = pieces.map(({text: whole, family, size, letterSpacing, color}) => {
        const part = whole.slice(Math.max(0, line.start - from), Math.max(0, line.end - from));
        from += whole.length;
        // An empty field shows its placeholder, so the colour of its piece doesn't count then.
        const ink = colorOf((isField && !props.text ? props.placeholderTextColor : color) ?? 0xff000000);
        return `<span style="font:${size / unit}px '${family}';letter-spacing:${letterSpacing / unit}px;color:${ink}">${escape(part)}</span>`;
      });
      const lineHeight = line.height / unit;
      const left = beginOfLine(box, line, device) * scale;
      return `<p dir="auto" style="left:${left}px;top:${top + line.y / unit}px;line-height:${lineHeight}px">${parts.join('')}</p>`;
    })
    .join('');
};

const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;

const styleOf = ({props, box, scale}: NativeView, {rtl}: Device): string => {
  const logical = {Top: 'Top', Bottom: 'Bottom', Left: rtl ? 'End' : 'Start', Right: rtl ? 'Start' : 'End'};
  // The nearest name wins: the side itself, then its logical name, then the whole border. From
  // right to left, `borderStartWidth` is thus the right one.
  const border = (side: (typeof SIDES)[number], what: 'Width' | 'Color') =>
    props[`border${side}${what}`] ?? props[`border${logical[side]}${what}`] ?? props[`border${what}`];
  const radiusOf = (side: 'Top' | 'Bottom', edge: 'Left' | 'Right') => {
    const radius =
      props[`border${side}${edge}Radius`] ??
      props[`border${side}${logical[edge]}Radius`] ??
      props.borderRadius ??
      0;
    return typeof radius === 'string' ? radius : `${Number(radius) * scale}px`;
  };
  const corners = [
    radiusOf('Top', 'Left'),
    radiusOf('Top', 'Right'),
    radiusOf('Bottom', 'Right'),
    radiusOf('Bottom', 'Left'),
  ];
  // The border goes into variables that `div::before` reads. A border on the box itself would
  // shift the children, since CSS places them from its inner edge.
  return [
    `background:${box.view.kind.endsWith('Switch') ? '#9ab' : colorOf(props.backgroundColor)}`,
    `opacity:${Number(props.opacity ?? 1)}`,
    `border-radius:${corners.join(' ')}`,
    // Drawings aren't played: their place alone shows.
    box.view.kind === 'RNSVGSvgView' ? 'outline:1px dotted #888' : '',
    props.overflow === 'hidden' || props.overflow === 'scroll' ? 'overflow:clip' : '',
    `--border:${SIDES.map(side => `${Number(border(side, 'Width') ?? 0) * scale}px`).join(' ')}`,
    `--ink:${SIDES.map(side => colorOf(border(side, 'Color') ?? 0xff000000)).join(' ')}`,
  ].join(';');
};

const draw = (view: NativeView, around: Rect, device: Device): string =>
  `<div style="${placeOf(view, around)};${styleOf(view, device)}">${drawPicture(view)}${drawText(view, device)}${view.children
    .map(child => draw(child, view, device))
    .join('')}</div>`;

/** A page for a browser, on which each view lies where the phone has it. */
export const drawScreen = (
  screen: NativeView,
  device: Device,
): string => `<!doctype html><meta charset="utf-8"><style>
${FAMILIES.map(name => `@font-face {font-family: '${name}'; src: url(data:font/ttf;base64,${dataOf(path.join(FONTS, `${name}.ttf`))})}`).join('\n')}
body {margin: 0; overflow: clip}
div, p, img {position: absolute; margin: 0}
p {white-space: pre}
img {width: 100%; height: 100%}
div::before {content: ''; position: absolute; inset: 0; border: solid; border-width: var(--border); border-color: var(--ink); border-radius: inherit}
</style>${draw(screen, screen, device)}`;
