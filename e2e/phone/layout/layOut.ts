import type {PhoneState} from '../phoneState';
import type {View} from '../View';
import {loadFonts, measure, type Line, type Measured, type Piece} from './texts';
import {AT_MOST, EXACTLY, loadYoga, place, type Placed, type Size} from './yoga';

/** A view where React Native puts it. Scrolling and animations may have moved it since: see `screenOf`. */
export interface Box extends Placed {
  view: View;
  /** What its text consists of, and the lines that it is broken into. */
  pieces?: Piece[];
  text?: Measured;
  children: Box[];
}

/** What has a say in where things lie. */
export interface Device extends Pick<PhoneState, 'system' | 'screen'> {
  /** Whether the app was started from right to left. */
  rtl: boolean;
}

/** Loads what lays out; once, before the first phone starts. */
export const loadLayout = async (): Promise<void> => {
  await Promise.all([loadYoga(), loadFonts()]);
};

const LAYOUT =
  /^(?:flex(?:Direction|Wrap|Grow|Shrink|Basis)?|justifyContent|align(?:Items|Self|Content)|position|overflow|display|direction|aspectRatio|(?:min|max)?(?:Width|Height|width|height)|(?:row|column)?[gG]ap|left|top|right|bottom|start|end|inset(?:(?:Inline|Block)(?:Start|End))?|(?:margin|padding)(?:Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|Inline|Block|InlineStart|InlineEnd|BlockStart|BlockEnd)?|border(?:Left|Top|Right|Bottom|Start|End)?Width)$/;

/** The names of CSS by those of Yoga: "marginInlineStart" is "marginStart". */
const toYoga = (name: string): string =>
  name
    .replace(/^inset(?=Inline|Block)/, '')
    .replace(/BlockStart$/, 'Top')
    .replace(/BlockEnd$/, 'Bottom')
    .replace(/Inline(?=Start$|End$)/, '')
    .replace(/Inline$/, 'Horizontal')
    .replace(/Block$/, 'Vertical')
    .replace(/^(?:Top|Bottom|Start|End)$/, side => side.toLowerCase());

const MIRRORED: Record<string, string> = {
  left: 'start',
  right: 'end',
  Left: 'Start',
  Right: 'End',
};

/** From right to left, React Native makes left and right the start and the end. */
const mirror = (name: string): string =>
  name.replace(/^(?:left|right)$|(?:Left|Right)(?=$|Width$)/, side => MIRRORED[side]!);

const isSet = (value: unknown) => value !== null && value !== undefined;

/** What Android's theme gives each text field, with the styles that overrule it. */
const FIELD_PADDING = [
  ['paddingStart', 4, /^padding(?:Start|Left|Horizontal)?$/],
  ['paddingEnd', 4, /^padding(?:End|Right|Horizontal)?$/],
  ['paddingTop', 10, /^padding(?:Top|Vertical)?$/],
  ['paddingBottom', 11, /^padding(?:Bottom|Vertical)?$/],
] as const;

const readStyle = ({kind, props}: View, {rtl, screen}: Device): Placed['style'] => {
  // React Native's `Modal` is a window of its own, as large as the screen.
  if (kind.includes('ModalHostView'))
    return {position: 'absolute', top: 0, start: 0, width: screen.width, height: screen.height};
  const style: Placed['style'] = {};
  for (const [name, value] of Object.entries(props)) {
    if (!isSet(value) || !LAYOUT.test(name)) continue;
    const own = toYoga(name);
    style[rtl ? mirror(own) : own] = value;
  }
  const own = Object.keys(style);
  if (kind === 'AndroidTextInput')
    for (const [name, value, overruling] of FIELD_PADDING)
      if (!own.some(given => overruling.test(given))) style[name] = value;
  return style;
};

/** Most views stay as they are from one layout to the next. */
const styles = new WeakMap<View['props'], Placed['style']>();

const styleOf = (view: View, device: Device): Placed['style'] => {
  const style = styles.get(view.props) ?? readStyle(view, device);
  styles.set(view.props, style);
  return style;
};

export const isField = ({kind}: View): boolean => /TextInput(?:View)?$/.test(kind);

export const isSwitch = ({kind}: View): boolean => kind.endsWith('Switch');

/** Android measures texts in pixels, an iPhone in points. */
export const textUnit = ({system, screen}: Pick<Device, 'system' | 'screen'>): number =>
  system === 'android' ? screen.scale : 1;

/** What a text within a text takes over from it. */
const INHERITED = ['fontFamily', 'fontSize', 'lineHeight', 'letterSpacing', 'color'];

const piecesOf = (view: View, unit: number, around: View['props'] = {}): Piece[] => {
  const own = INHERITED.filter(name => isSet(view.props[name])).map(name => [name, view.props[name]]);
  const props = {...around, ...(Object.fromEntries(own) as View['props'])};
  const {fontFamily = 'system', fontSize = 14, lineHeight, letterSpacing = 0, color} = props;
  return view.children.flatMap(child => {
    if (child.kind !== 'RCTRawText') return piecesOf(child, unit, props);
    return {
      text: String(child.props.text),
      family: String(fontFamily),
      size: Number(fontSize) * unit,
      lineHeight: lineHeight === undefined ? undefined : Number(lineHeight) * unit,
      letterSpacing: Number(letterSpacing) * unit,
      color,
    };
  });
};

/** What a field shows: dots for a secret, and what is to be typed while it is empty. An empty one is as high as a letter. */
const shownIn = ({props}: View): string => {
  const {text, placeholder, secureTextEntry} = props as Record<string, string | undefined>;
  if (!text) return placeholder || 'I';
  return secureTextEntry ? '•'.repeat(text.length) : text;
};

const textIn = (view: View, unit: number): Piece[] | undefined => {
  if (view.kind !== 'RCTText' && !isField(view)) return undefined;
  const withText = (text: string): View => ({
    ...view,
    children: [{...view, kind: 'RCTRawText', props: {text}, children: []}],
  });
  if (isField(view)) return piecesOf(withText(shownIn(view)), unit);
  const pieces = piecesOf(view, unit);
  return pieces.length > 0 ? pieces : piecesOf(withText(''), unit);
};

/** The system draws the switch, and gives it its size: so large it is, about. */
const SWITCH: Record<Device['system'], Size> = {
  android: {width: 47, height: 27},
  ios: {width: 53, height: 31},
};

/** Breaks the text of a view into the lines that have room in a width, given in the text's unit. */
const breakText = (view: View, pieces: Piece[], width: number, {system}: Device): Measured => {
  const isOneLine = isField(view) && !view.props.multiline;
  return measure(pieces, isOneLine ? Infinity : width, system, Number(view.props.numberOfLines ?? 0));
};

const measureText =
  (view: View, pieces: Piece[], device: Device): Placed['measure'] =>
  (width, widthMode, height, heightMode) => {
    const {system, screen} = device;
    const unit = textUnit(device);
    const round = system === 'ios' ? Number : widthMode === EXACTLY ? Math.ceil : Math.floor;
    const text = breakText(view, pieces, widthMode === 0 ? Infinity : round(width * unit), device);
    const side = (own: number, mode: number, limit: number) => {
      const whole = Math.ceil((own / unit) * screen.scale - 0.001) / screen.scale;
      return mode === EXACTLY ? limit : mode === AT_MOST ? Math.min(whole, limit) : whole;
    };
    return {width: side(text.width, widthMode, width), height: side(text.height, heightMode, height)};
  };

const boxOf = (view: View, device: Device): Box => {
  const pieces = textIn(view, textUnit(device));
  const {transform} = view.props;
  return {
    view,
    style: styleOf(view, device),
    pieces,
    measure: pieces
      ? measureText(view, pieces, device)
      : isSwitch(view)
        ? () => SWITCH[device.system]
        : undefined,
    isTransformed: Array.isArray(transform) && transform.length > 0,
    // What a drawing consists of isn't laid out.
    children: pieces || view.kind.startsWith('RNSVG') ? [] : view.children.map(child => boxOf(child, device)),
    ...{x: 0, y: 0, width: 0, height: 0, insets: [0, 0, 0, 0]},
  };
};

const breakTexts = (box: Box, device: Device): void => {
  const {view, pieces, width, insets} = box;
  const room = (width - insets[0] - insets[2]) * textUnit(device);
  if (pieces)
    box.text = breakText(view, pieces, device.system === 'android' ? Math.ceil(room - 0.01) : room, device);
  for (const child of box.children) breakTexts(child, device);
};

/** Lays out the whole screen. */
export const layOut = (views: View[], device: Device): Box => {
  const root = boxOf({tag: 0, kind: 'Root', props: {}, children: views, instance: null}, device);
  place(root, device.screen, device.rtl);
  breakTexts(root, device);
  return root;
};

/** How far from the left edge of its view a line of text begins, in points. */
export const beginOfLine = ({view, width, insets}: Box, line: Line, device: Device): number => {
  const {textAlign} = view.props;
  const free = width - insets[0] - insets[2] - line.width / textUnit(device);
  if (textAlign === 'center') return insets[0] + free / 2;
  // Left means the start in a text, but the left in a field.
  const isLeft = isField(view) && textAlign ? textAlign === 'left' : (textAlign === 'right') === device.rtl;
  return insets[0] + (isLeft ? 0 : free);
};
