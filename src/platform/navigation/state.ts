import type {
  ComponentId,
  ScreenComponent,
  ScreenOptions,
  StatusBarOptions,
  TabLayout,
  TabsLook,
} from './types';

/**
 * The part of a scene that is never copied when the state changes: who waits for it to open or to go, and whether it
 * was popped.
 */
export class Life {
  readonly opened: Promise<boolean>;
  readonly removed: Promise<void>;
  /** Resolves `opened`. Only the first call counts. */
  endOpening!: (shown: boolean) => void;
  endRemoval!: () => void;
  popped = false;

  constructor() {
    this.opened = new Promise(resolve => (this.endOpening = resolve));
    this.removed = new Promise(resolve => (this.endRemoval = resolve));
  }
}

/** One shown screen or overlay. */
export interface Scene {
  id: ComponentId;
  name: string;
  Screen: ScreenComponent;
  passProps: object;
  options: ScreenOptions;
  /** The opening animation has ended, and the screen covers those below. */
  settled: boolean;
  life: Life;
}

export interface Tab extends Pick<TabLayout, 'tab' | 'label' | 'icon' | 'activeIcon'> {
  scene: Scene;
  hasDot?: boolean;
}

export interface Drawer {
  scene: Scene;
  width: number;
  visible: boolean;
  enabled: boolean;
}

/** What lies at the bottom of the stack. */
export type Base =
  | {kind: 'screen'; scene: Scene; drawer?: Drawer}
  | {kind: 'tabs'; name: string; tabs: Tab[]; selected: string; look: TabsLook};

export interface HostState {
  rtl: boolean;
  base: Base | null;
  /** The pushed screens, the top one last. */
  pushed: readonly Scene[];
  /** A screen in front of all pushed ones; see `showGuard`. */
  guard: Scene | null;
  /** Popped screens on their way out. */
  leaving: readonly Scene[];
  overlays: readonly (Scene & {modal: boolean; staysOnTop: boolean})[];
  /** The number of screens, sheets and alerts that are still loading. */
  awaited: number;
}

export const EMPTY: HostState = {
  rtl: false,
  base: null,
  pushed: [],
  guard: null,
  leaving: [],
  overlays: [],
  awaited: 0,
};

const scenesOfBase = (base: Base | null): Scene[] => {
  if (!base) return [];
  if (base.kind === 'tabs') return base.tabs.map(tab => tab.scene);
  return base.drawer ? [base.scene, base.drawer.scene] : [base.scene];
};

export const contains = ({base, pushed}: HostState, id: ComponentId): boolean =>
  [...scenesOfBase(base), ...pushed].some(scene => scene.id === id);

export const selectedTab = ({tabs, selected}: Base & {kind: 'tabs'}): Scene =>
  (tabs.find(({tab}) => tab === selected) ?? tabs[0]!).scene;

/** The screens that the customer sees: one, or two while the drawer lies open beside the first. */
export const inView = ({base, pushed, guard}: HostState): ComponentId[] => {
  const top = guard ?? pushed.at(-1);
  if (top) return [top.id];
  if (!base) return [];
  if (base.kind === 'tabs') return [selectedTab(base).id];
  return base.drawer?.visible ? [base.scene.id, base.drawer.scene.id] : [base.scene.id];
};

/** Keeps the first `count` pushed screens. The top one slides out; those between disappear at once. */
export const cutTo = (state: HostState, count: number): HostState => {
  const top = state.pushed.at(-1);
  if (!top || count >= state.pushed.length) return state;
  for (const {life} of state.pushed.slice(count)) life.popped = true;
  return {...state, pushed: state.pushed.slice(0, count), leaving: [top, ...state.leaving]};
};

/** Changes the scene of that id, wherever it is shown. */
export const changeScene = (
  state: HostState,
  id: ComponentId,
  change: (scene: Scene) => Partial<Scene>,
): HostState => {
  const apply = <T extends Scene>(scene: T): T => (scene.id === id ? {...scene, ...change(scene)} : scene);
  const {base} = state;
  return {
    ...state,
    base:
      base?.kind === 'tabs'
        ? {...base, tabs: base.tabs.map(tab => ({...tab, scene: apply(tab.scene)}))}
        : base && {
            ...base,
            scene: apply(base.scene),
            drawer: base.drawer && {...base.drawer, scene: apply(base.drawer.scene)},
          },
    pushed: state.pushed.map(apply),
    guard: state.guard && apply(state.guard),
    overlays: state.overlays.map(apply),
  };
};

/** The status bar options of the topmost screen or overlay that has any. */
export const statusBarInView = (state: HostState): StatusBarOptions | undefined => {
  const shown = [...scenesOfBase(state.base).filter(({id}) => inView(state).includes(id)), ...state.pushed];
  return [...shown, ...(state.guard ? [state.guard] : []), ...state.overlays].findLast(
    scene => scene.options.statusBar,
  )?.options.statusBar;
};
