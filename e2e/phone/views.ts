import type {Display, SendEvent} from './Display';
import type {Engine} from './engine';
import type {TextCommand} from './NativeText';
import type {PhoneState} from './phoneState';
import {strict} from './strict';
import type {View} from './View';

/** In milliseconds: how long a text field waits for what the app makes of a key, and a list for where to scroll. */
const ANSWER_TAKES = 10;
const SCROLL_TAKES = 50;

/** Takes the views that React Native draws, and gives them to the display. */
export const installViews = (engine: Engine, {faults, events}: PhoneState, display: Display): void => {
  /** What the app can tell a view to do. */
  const commands: Record<string, (view: View, details: never) => unknown> = {
    injectJavaScript: (_view, [script]: [string]) => events.push(`Ran in the page: ${script}`),
    focus: view => engine.later(() => display.keyboard.focus(view)),
    blur: view => engine.later(() => display.keyboard.closeWithout(view)),
    setTextAndSelection: (view, details: TextCommand) =>
      engine.later(() => display.keyboard.obey(view, details), ANSWER_TAKES),
    scrollTo: (view, [x, y]: [number, number]) =>
      engine.later(() => display.scroll(view, () => ({x, y})), SCROLL_TAKES),
    scrollToEnd: view =>
      engine.later(() => display.scroll(view, () => ({x: Infinity, y: Infinity})), SCROLL_TAKES),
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
      props: display.mergeProps(view, props),
    }),
    cloneNodeWithNewChildren: (view: View): View => ({...view, children: []}),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View['props']): View => ({
      ...view,
      props: display.mergeProps(view, props),
      children: [],
    }),
    appendChild: (view: View, child: View): View => {
      view.children.push(child);
      return view;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (_root: number, views: View[]): void => display.draw(views),
    registerEventHandler: (handler: SendEvent) => void (display.sendEvent = handler),
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
    setIsJSResponder: () => undefined,
    sendAccessibilityEvent: () => undefined,
    // Called for views that were removed.
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand: (view: View, command: string, details: unknown[]) =>
      void commands[command]?.(view, details as never),
  };

  Object.assign(engine.globals, {
    nativeFabricUIManager: strict('nativeFabricUIManager', manager, faults),
    RN$LegacyInterop_UIManager_getConstants: () => ({
      AccessibilityEventTypes: {typeViewClicked: 1, typeViewFocused: 8},
    }),
  });
};
