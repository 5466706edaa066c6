import type {Engine} from './engine';
import type {PhoneState} from './phoneState';
import {strict} from './strict';

/** A view of the phone, as React Native has asked for it. */
export interface View {
  tag: number;
  kind: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's handle of the view, to which its events are sent. */
  instance: unknown;
}

type SendEvent = (instance: unknown, event: string, details: object) => void;

/** Every view is as large as the window. */
export const WINDOW = {width: 412, height: 892};

const PLACE = ['position', 'top', 'right', 'bottom', 'left'];

/** A phone leaves out views that only take up room, and touches go through where they would be. */
const isLeftOut = ({kind, props, children}: View): boolean =>
  kind === 'RCTView' &&
  props.position === 'absolute' &&
  children.length === 0 &&
  Object.keys(props).every(name => props[name] === undefined || PLACE.includes(name));

/** Takes the views that React Native draws, and sends back what happens to them. */
export const createViews = (engine: Engine, {faults, events}: PhoneState) => {
  let roots: View[] = [];
  let sendEvent: SendEvent | undefined;
  const laidOut = new Set<number>();

  const isDrawn = (tag: number, among = roots): boolean =>
    among.some(view => view.tag === tag || isDrawn(tag, view.children));

  /** Events of views that were removed are dropped. */
  const send = (view: View, event: string, details: object): void => {
    if (isDrawn(view.tag))
      engine.call(() => sendEvent?.(view.instance, event, {target: view.tag, ...details}));
  };

  const layOut = (view: View): void => {
    if (isLeftOut(view)) faults.add('A view without `collapsable={false}` is to hold touches off');
    if (view.props.onLayout && !laidOut.has(view.tag)) {
      laidOut.add(view.tag);
      send(view, 'topLayout', {layout: {x: 0, y: 0, ...WINDOW}});
    }
    view.children.forEach(layOut);
  };

  const manager = {
    createNode: (
      tag: number,
      kind: string,
      _root: number,
      props: View['props'],
      instance: unknown,
    ): View => ({
      tag,
      kind,
      props: {...props},
      children: [],
      instance,
    }),
    // A view that React has handed over never changes: it is drawn anew with its copies.
    cloneNodeWithNewProps: (view: View, props: View['props']): View => ({
      ...view,
      props: {...view.props, ...props},
    }),
    cloneNodeWithNewChildren: (view: View): View => ({...view, children: []}),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View['props']): View => ({
      ...view,
      props: {...view.props, ...props},
      children: [],
    }),
    appendChild: (view: View, child: View): View => {
      view.children.push(child);
      return view;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (_root: number, views: View[]): void => {
      roots = views;
      engine.later(() => roots.forEach(layOut));
    },
    registerEventHandler: (handler: SendEvent) => void (sendEvent = handler),
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
    setIsJSResponder: () => undefined,
    sendAccessibilityEvent: () => undefined,
    // Called for views that were removed.
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand: (_view: View, command: string, [script]: unknown[]) => {
      if (command === 'injectJavaScript') events.push(`Ran in the page: ${String(script)}`);
    },
  };

  Object.assign(engine.globals, {
    nativeFabricUIManager: strict('nativeFabricUIManager', manager, faults),
    RN$LegacyInterop_UIManager_getConstants: () => ({
      AccessibilityEventTypes: {typeViewClicked: 1, typeViewFocused: 8},
    }),
  });
  return {roots: () => roots, send};
};

export type Views = ReturnType<typeof createViews>;
