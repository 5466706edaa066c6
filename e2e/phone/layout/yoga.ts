import type {Config, Node, Yoga} from 'yoga-layout/load';

/** A part of the screen, as Yoga gets it, and where Yoga puts it: `x` and `y` are within the part around it. */
export interface Placed {
  style: Record<string, unknown>;
  /** Gives the size of what is laid out by its content, such as a text. */
  measure?: Measure;
  isTransformed: boolean;
  children: Placed[];
  x: number;
  y: number;
  width: number;
  height: number;
  /** What border and padding take: left, top, right, bottom. */
  insets: [number, number, number, number];
}

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How Yoga limits a side: not at all, to exactly that length, or to no more. */
export const EXACTLY = 1;
export const AT_MOST = 2;

type Measure = (width: number, widthMode: number, height: number, heightMode: number) => Size;

let yoga: Yoga;

/** Once, before anything is placed. */
export const loadYoga = async (): Promise<void> => {
  yoga = await (await import('yoga-layout/load')).loadYoga();
};

/** Styles whose values are words, with the beginning of their constants' names. */
const WORDS: Record<string, string> = {
  flexDirection: 'FLEX_DIRECTION',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  position: 'POSITION_TYPE',
  flexWrap: 'WRAP',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
  direction: 'DIRECTION',
};

const setStyle = (node: Node, name: string, value: unknown): void => {
  const constant = (constantName: string) => yoga[constantName.toUpperCase() as keyof Yoga];
  const set = (property: string, ...values: unknown[]) => {
    const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
    setters[`set${property[0]!.toUpperCase()}${property.slice(1)}`]!(...values);
  };
  const [, band, side] =
    /^(margin|padding|border)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)(?:Width)?$/.exec(name) ??
    [];
  if (name in WORDS) {
    const word = value === 'nowrap' ? 'no_wrap' : String(value).replace('-', '_');
    set(name === 'position' ? 'positionType' : name, constant(`${WORDS[name]}_${word}`));
  } else if (band) set(band, constant(`edge_${side || 'all'}`), value);
  else if (/^(?:left|top|right|bottom|start|end)$/.test(name))
    set('position', constant(`edge_${name}`), value);
  else if (name === 'inset') set('position', yoga.EDGE_ALL, value);
  else if (/gap$/i.test(name)) set('gap', constant(`gutter_${name.slice(0, -3) || 'all'}`), value);
  else set(name, value);
};

/** Places all parts as React Native does: with each old mistake of Yoga that it keeps, and on whole pixels. */
export const place = (root: Placed, {width, height, scale}: Size & {scale: number}, rtl: boolean): void => {
  const nodes = new Map<Placed, Node>();
  const build = (part: Placed, config: Config): Node => {
    const node = yoga.Node.createWithConfig(config);
    nodes.set(part, node);
    for (const [name, value] of Object.entries(part.style)) setStyle(node, name, value);
    node.setAlwaysFormsContainingBlock(part.isTransformed);
    if (part.measure) node.setMeasureFunc(part.measure);
    else part.children.forEach((child, index) => node.insertChild(build(child, config), index));
    return node;
  };
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL);
  config.setPointScaleFactor(scale);
  const whole = build(root, config);
  whole.setWidth(width);
  whole.setHeight(height);
  whole.calculateLayout(width, height, rtl ? yoga.DIRECTION_RTL : yoga.DIRECTION_LTR);
  const edges = [yoga.EDGE_LEFT, yoga.EDGE_TOP, yoga.EDGE_RIGHT, yoga.EDGE_BOTTOM];
  for (const [part, node] of nodes) {
    const {left: x, top: y, width, height} = node.getComputedLayout();
    const insets = edges.map(edge => node.getComputedPadding(edge) + node.getComputedBorder(edge));
    Object.assign(part, {x, y, width, height, insets});
  }
  whole.freeRecursive();
  config.free();
};
