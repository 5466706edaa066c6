import type {Engine} from './engine';
import {Keyboard} from './Keyboard';
import {AnimatedNodes} from './layout/AnimatedNodes';
import {beginOfLine, layOut, textUnit, type Box} from './layout/layOut';
import {nativeViews, type Rect} from './layout/nativeViews';
import type {Point} from './layout/yoga';
import type {PhoneState} from './phoneState';
import {beginOf, scrolledTo} from './scrolling';
import type {View} from './View';

export type SendEvent = (instance: unknown, event: string, details: object) => void;

/** What happens to a list that a finger draws to another place, after it has begun. */
const DRAG = ['topScroll', 'topScrollEndDrag', 'topMomentumScrollBegin', 'topMomentumScrollEnd'];

const PLACE = ['position', 'top', 'right', 'bottom', 'left'];

/** A phone leaves out views that only take up room, and touches go through where they would be. */
const isLeftOut = ({kind, props, children}: View): boolean =>
  kind === 'RCTView' &&
  props.position === 'absolute' &&
  children.length === 0 &&
  Object.keys(props).every(name => props[name] === undefined || PLACE.includes(name));

const isMoved = (one: Box, other: Box): boolean =>
  one.x !== other.x || one.y !== other.y || one.width !== other.width || one.height !== other.height;

/** Shows the app's views, lays them out, and tells the app what happens to them. Each start of the app has its own. */
export class Display {
  views: View[] = [];
  readonly animated = new AnimatedNodes();
  readonly keyboard: Keyboard;
  /** How React Native takes events. */
  sendEvent?: SendEvent;
  readonly device: Pick<PhoneState, 'system' | 'screen' | 'rtl'>;
  private layout: Box;
  private boxes = new Map<number, Box>();
  /** How far each scroll view has been scrolled. */
  private scrolled = new Map<number, Point>();
  /** What the app's own animations have set past React. It holds until React sets the same. */
  private readonly ownProps = new Map<number, View['props']>();
  /** What was seen last, as long as nothing has moved. */
  private sight?: ReturnType<typeof nativeViews> & {changes: number};
  private isDue = false;
  private isTrial = false;

  constructor(
    private readonly engine: Engine,
    private readonly phone: PhoneState,
    tellOfKeyboard: (isOpen: boolean) => void,
  ) {
    const {system, screen, rtl} = phone;
    this.device = {system, screen, rtl};
    this.layout = layOut([], this.device);
    this.keyboard = new Keyboard({
      system,
      find: tag => this.find(tag),
      send: (view, event, details) => this.send(view, event, details),
      tell: tellOfKeyboard,
    });
  }

  draw(views: View[]): void {
    this.views = views;
    this.keyboard.closeWithout();
    if (!this.isDue) this.engine.later(() => this.layOut());
    this.isDue = true;
  }

  /** The views as the customer sees them now. */
  look() {
    this.layOut();
    const {changes} = this.animated;
    if (this.sight?.changes !== changes)
      this.sight = {
        changes,
        ...nativeViews(this.layout, {...this.device, animated: this.animated, scrolled: this.scrolled}),
      };
    return this.sight;
  }

  find(tag: number, among = this.views): View | undefined {
    for (const view of among) {
      const found = view.tag === tag ? view : this.find(tag, view.children);
      if (found) return found;
    }
    return undefined;
  }

  boxOf({tag}: View): Box | undefined {
    return this.boxes.get(tag);
  }

  /** Where a view is on the screen. What isn't there has no size. */
  placeOf({tag}: View): Rect {
    return this.look().places.get(tag) ?? {left: 0, top: 0, width: 0, height: 0};
  }

  /** The views around a view, from the innermost on. */
  around({tag}: View): View[] {
    const pathIn = (views: View[]): View[] | undefined => {
      for (const view of views) {
        if (view.tag === tag) return [];
        const path = pathIn(view.children);
        if (path) return [...path, view];
      }
      return undefined;
    };
    return pathIn(this.views) ?? [];
  }

  /** Before which letter of a field's text a touch at a place on the screen puts the caret. */
  letterAt(view: View, x: number): number {
    const box = this.boxOf(view);
    const line = box?.text?.lines[0];
    const {text} = view.props;
    if (!line || typeof text !== 'string') return 0;
    const begin = this.placeOf(view).left + beginOfLine(box, line, this.device);
    const share = (x - begin) / (line.width / textUnit(this.device));
    const isFromRight = /\p{Script=Arabic}/u.test(text.replace(/\p{N}/gu, ''));
    return Math.round(Math.min(1, Math.max(0, isFromRight ? 1 - share : share)) * line.end);
  }

  /** Events of views that were removed are dropped. */
  send({tag, instance}: View, event: string, details: object): void {
    if (!this.find(tag)) return;
    this.animated.hear(tag, details);
    this.engine.call(() => this.sendEvent?.(instance, event, {target: tag, ...details}));
  }

  scroll(view: View, to: (from: Point) => Point, by: 'app' | 'finger' = 'app'): void {
    const box = this.boxOf(view);
    if (!box) return;
    const from = this.scrolled.get(view.tag) ?? beginOf(box);
    const moved = scrolledTo(box, to(from));
    this.scrolled.set(view.tag, moved.contentOffset);
    this.sight = undefined;
    if (this.isTrial) return;
    if (by === 'finger') this.send(view, 'topScrollBeginDrag', scrolledTo(box, from));
    for (const event of by === 'finger' ? DRAG : ['topScroll']) this.send(view, event, moved);
  }

  /** Finds something out by scrolling, which the app doesn't hear of. */
  tryOut<Found>(find: () => Found): Found {
    const before = new Map(this.scrolled);
    this.isTrial = true;
    const found = find();
    this.isTrial = false;
    this.scrolled = before;
    this.sight = undefined;
    return found;
  }

  setProps({tag}: View, props: View['props']): void {
    this.ownProps.set(tag, {...this.ownProps.get(tag), ...props});
    const renew = (view: View): View => ({
      ...view,
      props: view.tag === tag ? {...view.props, ...props} : view.props,
      children: view.children.map(renew),
    });
    this.draw(this.views.map(renew));
  }

  /** What a view is like after React has changed some of its properties. */
  mergeProps({tag, props: before}: View, props: View['props']): View['props'] {
    const own = this.ownProps.get(tag) ?? {};
    for (const name of Object.keys(props)) delete own[name];
    return {...before, ...props, ...own};
  }

  private layOut(): void {
    if (!this.isDue) return;
    this.isDue = false;
    this.layout = layOut(this.views, this.device);
    this.sight = undefined;
    const before = this.boxes;
    this.boxes = new Map();
    this.collect(this.layout);
    for (const box of this.boxes.values()) {
      const {view, x, y, width, height} = box;
      const known = before.get(view.tag);
      if (view.props.onLayout && (!known || isMoved(box, known)))
        this.send(view, 'topLayout', {layout: {x, y, width, height}});
      if (view.props.autoFocus && !known) this.keyboard.focus(view);
    }
  }

  private collect(box: Box): void {
    const {view, children} = box;
    if (isLeftOut(view)) this.phone.faults.add('A view without `collapsable={false}` is to hold touches off');
    this.boxes.set(view.tag, box);
    for (const child of children) this.collect(child);
  }
}
