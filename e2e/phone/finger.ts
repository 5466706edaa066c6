import type {Display} from './Display';
import {textOf} from './hearing';
import {middleOf, type NativeView, type Rect} from './layout/nativeViews';
import type {Point} from './layout/yoga';
import type {View} from './View';

/** A finger on the screen, and the view that gets its touch. */
export interface Touch extends Point {
  view: View;
  /** Whether the system's own parts, such as text fields and what scrolls, hear of it, too. */
  isHeardBySystem: boolean;
}

type System = Display['device']['system'];

/** What the customer sees now. */
type Sight = ReturnType<Display['look']>;

const isWithin = ({x, y}: Point, {left, top, width, height}: Rect): boolean =>
  x >= left && x < left + width && y >= top && y < top + height;

/** Some views react beside their edges, too. */
const reactsAt = (point: Point, {left, top, width, height, props}: NativeView): boolean => {
  const {hitSlop} = props as {hitSlop?: {left?: number; top?: number; right?: number; bottom?: number}};
  const {left: before = 0, top: above = 0, right: behind = 0, bottom: below = 0} = hitSlop ?? {};
  return isWithin(point, {
    left: left - before,
    top: top - above,
    width: before + width + behind,
    height: above + height + below,
  });
};

const clips = ({overflow}: View['props']): boolean => overflow === 'hidden' || overflow === 'scroll';

/**
 * The views that a finger meets, as Android's `TouchTargetHelper` and an iPhone's `betterHitTest` find them: those around
 * the touched one, then that one.
 */
const meet = (point: Point, view: NativeView, system: System): NativeView[] | undefined => {
  const {props, children} = view;
  // On Android, pictures and texts don't know `pointerEvents`.
  const knowsTouches = system === 'ios' || view.box.view.kind === 'RCTView';
  const touches = knowsTouches ? (props.pointerEvents ?? 'auto') : 'auto';
  if (touches === 'none' || (system === 'ios' && Number(props.opacity ?? 1) < 0.01)) return undefined;
  const isHit = reactsAt(point, view);
  if (clips(props) && !isHit) return undefined;
  if (touches !== 'box-only')
    for (const child of [...children].reverse()) {
      const met = meet(point, child, system);
      if (met) return [view, ...met];
    }
  return isHit && touches !== 'box-none' ? [view] : undefined;
};

const touchAt = (point: Point, {screen}: Sight, system: System): Touch | undefined => {
  const met = meet(point, screen, system);
  if (!met) return undefined;
  return {
    ...point,
    view: met.at(-1)!.box.view,
    // Android passes a touch on only within the bounds of each view.
    isHeardBySystem: system === 'ios' || met.every(view => isWithin(point, view)),
  };
};

const contains = (view: View, tag: number): boolean =>
  view.tag === tag || view.children.some(child => contains(child, tag));

/** How to name a view to a developer. */
export const describe = (view: View): string =>
  (view.props.accessibilityLabel as string | undefined) || textOf(view) || view.kind;

/** Touches the middle of a view; otherwise, says why no finger can. */
export const touchMiddle = (wanted: View, display: Display): Touch | string => {
  const sight = display.look();
  const {screen, places} = sight;
  const place = places.get(wanted.tag);
  if (!place || place.width === 0 || place.height === 0) return 'has no size';
  const middle = middleOf(place);
  if (!isWithin(middle, screen)) return 'lies outside the screen';
  const isCutOff = ({tag, props}: View) => clips(props) && !isWithin(middle, places.get(tag)!);
  if (display.around(wanted).some(isCutOff)) return 'lies outside the part that shows';
  const touch = touchAt(middle, sight, display.device.system);
  if (!touch) return 'lets the touch through';
  const isMet =
    contains(wanted, touch.view.tag) ||
    // It may lie in something that takes the touches of all that it holds.
    (touch.view.props.pointerEvents === 'box-only' && contains(touch.view, wanted.tag));
  return isMet ? touch : `is covered by "${describe(touch.view)}"`;
};

/** Draws the middle of a view into the middle of all that scrolls around it, as far as a finger can. */
export const scrollTo = (wanted: View, display: Display): void => {
  for (const list of display.around(wanted)) {
    if (list.props.overflow !== 'scroll' || list.props.scrollEnabled === false) continue;
    const sight = display.look();
    const window = middleOf(sight.places.get(list.tag)!);
    const touch = touchAt(window, sight, display.device.system);
    if (!touch?.isHeardBySystem || !contains(list, touch.view.tag)) continue;
    const {x, y} = middleOf(sight.places.get(wanted.tag)!);
    display.scroll(list, from => ({x: from.x + x - window.x, y: from.y + y - window.y}), 'finger');
  }
};

/** Why no finger gets at a view, wherever it scrolls to. */
export const findObstacle = (wanted: View, display: Display): string | undefined =>
  display.tryOut(() => {
    if (typeof touchMiddle(wanted, display) !== 'string') return undefined;
    scrollTo(wanted, display);
    const touch = touchMiddle(wanted, display);
    return typeof touch === 'string' ? touch : undefined;
  });
