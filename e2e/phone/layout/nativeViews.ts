import type {View} from '../View';
import {beginOf, contentOf} from '../scrolling';
import type {AnimatedNodes} from './AnimatedNodes';
import type {Box} from './layOut';
import type {Point} from './yoga';

/** Something on the screen, in points. */
export interface Rect {
  left: number;
  top: number;
  width: number;
  height: number;
}

export const middleOf = ({left, top, width, height}: Rect): Point => ({
  x: left + width / 2,
  y: top + height / 2,
});

/** A view that the system really has, where the customer sees it. */
export interface NativeView extends Rect {
  box: Box;
  props: View['props'];
  /** How much larger than laid out it is drawn. */
  scale: number;
  /** From the lowest to the one on top. */
  children: NativeView[];
}

const isIn = (value: unknown, ...values: unknown[]) => values.includes(value ?? '');

/** Whether a view holds those within it, as React Native's ViewShadowNode decides. If not, they join its neighbours. */
const holdsChildren = ({kind}: View, props: View['props']): boolean =>
  kind !== 'RCTView' ||
  props.collapsable === false ||
  isIn(props.pointerEvents, 'none', 'box-only') ||
  isIn(props.overflow, 'hidden', 'scroll') ||
  Boolean(props.nativeID ?? props.shadowColor) ||
  props.accessible === true ||
  (props.opacity ?? 1) !== 1 ||
  (Array.isArray(props.transform) && props.transform.length > 0) ||
  typeof props.zIndex === 'number' ||
  props.accessibilityElementsHidden === true ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  props.removeClippedSubviews === true ||
  Object.keys(props).some(
    name => /^on(?:Pointer|Responder|Touch|Start|Move|Click)/.test(name) && props[name],
  );

/** Whether the system has such a view at all: those that only take up room are left out. */
const isThere = (view: View, props: View['props']): boolean =>
  holdsChildren(view, props) ||
  Object.keys(props).some(
    name => /^background|^border\w*Width$|^testID$|^focusable$|^elevation$/.test(name) && props[name],
  );

/** How a view is moved and scaled; what turns stays at its place. */
const movementOf = (transform: unknown): {x: number; y: number; scale: number} => {
  const movement = {x: 0, y: 0, scale: 1};
  for (const step of Array.isArray(transform) ? (transform as Record<string, unknown>[]) : []) {
    movement.x += Number(step.translateX ?? 0) * movement.scale;
    movement.y += Number(step.translateY ?? 0) * movement.scale;
    movement.scale *= Number(step.scale ?? step.scaleX ?? step.scaleY ?? 1);
  }
  return movement;
};

/** What has moved the views since they were laid out. */
interface Movements {
  animated: AnimatedNodes;
  /** How far each scroll view has been scrolled. */
  scrolled: Map<number, Point>;
}

/** The screen as the system shows it: what was laid out, moved by scrolling and animations, in layers. */
export const nativeViews = (root: Box, movements: Movements) => {
  const places = new Map<number, Rect>();

  const build = (box: Box, origin: {left: number; top: number; scale: number}): NativeView[] => {
    const {view, x, y, width, height} = box;
    const animated = movements.animated.propsOf(view.tag);
    const props = animated ? {...view.props, ...animated} : view.props;
    if (props.display === 'none') return [];
    const movement = movementOf(props.transform);
    const scale = origin.scale * movement.scale;
    const own = {
      left: origin.left + (x + movement.x + (width * (1 - movement.scale)) / 2) * origin.scale,
      top: origin.top + (y + movement.y + (height * (1 - movement.scale)) / 2) * origin.scale,
      width: width * scale,
      height: height * scale,
    };
    places.set(view.tag, own);
    const inner = {left: own.left, top: own.top, scale};
    if (props.overflow === 'scroll') {
      const {x, y} = movements.scrolled.get(view.tag) ?? beginOf(box);
      // What reaches out to the left does so from the beginning.
      inner.left -= (x + Math.min(0, contentOf(box)?.x ?? 0)) * scale;
      inner.top -= y * scale;
    }
    const within = box.children.flatMap(child => build(child, inner));
    const native = {...own, box, props, scale, children: []};
    if (!holdsChildren(view, props)) return isThere(view, props) ? [native, ...within] : within;
    const depth = ({props}: NativeView) => Number(props.zIndex ?? 0);
    return [{...native, children: within.sort((one, other) => depth(one) - depth(other))}];
  };
  return {screen: build(root, {left: 0, top: 0, scale: 1})[0]!, places};
};
