import LineBreaker from 'linebreak';
import {readFileSync} from 'node:fs';
import path from 'node:path';

/** The app's fonts, each in a file of its name. */
export const FONTS = path.resolve(__dirname, '../../../src/theme/fonts');
export const FAMILIES = ['Vazir-Regular', 'Vazir-Bold', 'Vazir-Regular-FD', 'kolvaFontIcon', 'kolvaicon'];

/** A part of a text in one font. Sizes are in the unit that the system measures texts in. */
export interface Piece {
  text: string;
  family: string;
  size: number;
  lineHeight?: number;
  letterSpacing: number;
  color?: unknown;
}

export interface Line {
  start: number;
  end: number;
  width: number;
  y: number;
  height: number;
}

export interface Measured {
  width: number;
  height: number;
  lines: Line[];
}

/** Its measures for a size of 1. */
interface Font {
  ascent: number;
  descent: number;
  top: number;
  bottom: number;
  widthOf(text: string): number;
}

const fonts = new Map<string, Font>();

/** The system's own font has the letters that the app's lack. So wide they are, about. */
const MISSING_LETTER = 0.55;

/** Runs of one script each. What belongs to none, such as digits and blanks, goes with its neighbour. */
const RUNS =
  /^[^\p{Script=Arabic}\p{Script=Latin}]+$|[^\p{Script=Arabic}]*\p{Script=Latin}[^\p{Script=Arabic}]*|[^\p{Script=Latin}]+/gu;

/** Once, before anything is measured. */
export const loadFonts = async (): Promise<void> => {
  const {Blob, Buffer: Letters, Face, Font, shape} = await import('harfbuzzjs');
  for (const family of FAMILIES) {
    const face = new Face(new Blob(readFileSync(path.join(FONTS, `${family}.ttf`))));
    const font = new Font(face);
    const tableOf = (name: string) => Buffer.from(face.referenceTable(name)!);
    const [hhea, head] = [tableOf('hhea'), tableOf('head')];
    const widthOfRun = (run: string): number => {
      const letters = new Letters();
      letters.addText(run);
      letters.guessSegmentProperties();
      shape(font, letters);
      const glyphs = letters.getGlyphInfos();
      return letters
        .getGlyphPositions()
        .map(({xAdvance}, index) => (glyphs[index]!.codepoint === 0 ? MISSING_LETTER : xAdvance / face.upem))
        .reduce((sum, width) => sum + width, 0);
    };
    const known = new Map<string, number>();
    fonts.set(family, {
      ascent: hhea.readInt16BE(4) / face.upem,
      descent: -hhea.readInt16BE(6) / face.upem,
      top: head.readInt16BE(42) / face.upem,
      bottom: -head.readInt16BE(38) / face.upem,
      widthOf(text) {
        const width =
          known.get(text) ?? (text.match(RUNS) ?? []).reduce((sum, run) => sum + widthOfRun(run), 0);
        known.set(text, width);
        return width;
      },
    });
  }
};

/** The few texts in the system's own font are measured like the others. */
const fontOf = ({family}: Piece): Font => fonts.get(family) ?? fonts.get('Vazir-Regular')!;

/** How wide a range of the whole text is. */
const widthBetween = (pieces: Piece[], from: number, to: number): number => {
  let start = 0;
  let width = 0;
  for (const piece of pieces) {
    const text = piece.text.slice(Math.max(0, from - start), Math.max(0, to - start));
    if (text) width += fontOf(piece).widthOf(text) * piece.size + piece.letterSpacing * text.length;
    start += piece.text.length;
  }
  return width;
};

/** What a line takes above and below the feet of its letters. */
interface Heights {
  above: number;
  below: number;
}

/** The first and the last line of a text may be higher than those between them. */
const heightsOf = (piece: Piece, system: 'android' | 'ios', isFirst: boolean, isLast: boolean): Heights => {
  const {ascent, descent, top, bottom} = fontOf(piece);
  const {size, lineHeight} = piece;
  if (system === 'ios') {
    const free = lineHeight === undefined ? 0 : lineHeight - (ascent + descent) * size;
    return {above: ascent * size + free / 2, below: descent * size + free / 2};
  }
  // As android.graphics.Paint.FontMetricsInt rounds, and React Native's CustomLineHeightSpan.
  const above = Math.round(ascent * size);
  const below = Math.round(descent * size);
  if (lineHeight === undefined)
    return {
      above: isFirst ? Math.ceil(top * size) : above,
      below: isLast ? Math.ceil(bottom * size) : below,
    };
  const height = Math.ceil(lineHeight);
  const aboveWithFree = above + Math.ceil((height - above - below) / 2);
  return {above: aboveWithFree, below: height - aboveWithFree};
};

type Range = Pick<Line, 'start' | 'end' | 'width'>;

/** Breaks a text where its script allows it, and a word only if it is wider than a whole line. */
const breakUp = (pieces: Piece[], text: string, maxWidth: number): Range[] => {
  const lines: Range[] = [];
  let start = 0;
  /** Blanks at a line's end take no room. */
  const upTo = (to: number): Range => {
    const end = start + text.slice(start, to).trimEnd().length;
    return {start, end, width: widthBetween(pieces, start, end)};
  };
  const fits = (to: number) => upTo(to).width <= maxWidth + 0.01;
  const close = (to: number) => {
    lines.push(upTo(to));
    start = to;
  };
  const breaker = new LineBreaker(text);
  let before = 0;
  for (let next = breaker.nextBreak(); next; next = breaker.nextBreak()) {
    const {position, required} = next;
    if (!fits(position) && before > start) close(before);
    while (!fits(position) && position > start + 1) {
      let end = start + 1;
      while (end + 1 < position && fits(end + 1)) end++;
      close(end);
    }
    if (required) close(position);
    before = position;
  }
  if (start < text.length || lines.length === 0 || text.endsWith('\n')) close(text.length);
  return lines;
};

/** Breaks a text into lines, as the system does. */
export const measure = (
  pieces: Piece[],
  maxWidth: number,
  system: 'android' | 'ios',
  numberOfLines: number,
): Measured => {
  const text = pieces.map(piece => piece.text).join('');
  const ranges = breakUp(pieces, text, maxWidth);
  const lines: Line[] = [];
  let y = 0;
  for (const [index, range] of ranges.slice(0, numberOfLines || undefined).entries()) {
    let from = 0;
    const heights = pieces
      .filter(piece => {
        const to = from + piece.text.length;
        const isInLine =
          from < Math.max(range.end, range.start + 1) && to > Math.min(range.start, range.end - 1);
        from = to;
        return isInLine;
      })
      .map(piece => heightsOf(piece, system, index === 0, index === ranges.length - 1));
    const height =
      Math.max(...heights.map(({above}) => above)) + Math.max(...heights.map(({below}) => below));
    lines.push({...range, y, height});
    y += height;
  }
  // A text that had to be broken takes all the room that it was offered.
  const isBroken = ranges.slice(0, -1).some(({end}) => text[end] !== '\n');
  const width = isBroken ? maxWidth : Math.max(...ranges.map(range => range.width));
  return {width, height: y, lines};
};
