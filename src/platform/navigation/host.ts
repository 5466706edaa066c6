import {isRtl} from '../layoutDirection';
import {pause} from '../pause';
import {within} from '../within';
import {isRegistered, loadScreen, registerScreen} from './screens';
import {changeScene, contains, cutTo, EMPTY, inView, Life, selectedTab} from './state';
import type {Base, HostState, Scene} from './state';
import type {ComponentId, Navigation as Interface, RootLayout, ScreenLayout, ScreenListener} from './types';

let state: HostState = EMPTY;
const watchers = new Set<() => void>();
const listeners = new Map<ComponentId, ScreenListener>();

const update = (change: (state: HostState) => HostState): void => {
  state = change(state);
  watchers.forEach(watcher => watcher());
};

let lastId = 0;
const load = async ({name, passProps = {}, options = {}}: ScreenLayout): Promise<Scene> => {
  const Screen = await loadScreen(name);
  return {id: `screen${++lastId}`, name, Screen, passProps, options, settled: false, life: new Life()};
};

const loadBase = async (root: RootLayout): Promise<Base> => {
  if ('tabs' in root) {
    const {tabs, ...layout} = root.tabs;
    return {
      ...layout,
      kind: 'tabs',
      tabs: await Promise.all(tabs.map(async tab => ({...tab, scene: await load(tab)}))),
    };
  }
  const [scene, drawer] = await Promise.all([load(root.screen), root.drawer && load(root.drawer)]);
  const width = root.drawer?.width ?? 0;
  return {kind: 'screen', scene, drawer: drawer && {scene: drawer, width, visible: false, enabled: true}};
};

const isMoving = () =>
  state.awaited > 0 || state.leaving.length > 0 || state.pushed.some(({settled}) => !settled);

const until = (holds: () => boolean): Promise<void> =>
  new Promise(resolve => {
    const check = () => {
      if (!holds()) return;
      watchers.delete(check);
      resolve();
    };
    watchers.add(check);
    check();
  });

/**
 * Counters of the calls so far. If one has changed while the code of a screen was loading, that screen is no longer
 * wanted.
 */
let roots = 0;
let movements = 0;
let dismissals = 0;

const keep = (count: number): Promise<void> => {
  movements++;
  const top = state.pushed.at(-1);
  if (!top || count >= state.pushed.length) return Promise.resolve();
  update(current => cutTo(current, count));
  return top.life.removed;
};

const expectScenes = (change: 1 | -1): void =>
  update(current => ({...current, awaited: current.awaited + change}));

/** In milliseconds. A browser may wait forever for a screen's code. If it arrives later, the next attempt uses it. */
const LONGEST_LOAD = 15_000;

type Add = (state: HostState, scene: Scene) => Partial<HostState>;

/**
 * Loads a screen and puts it on top with `add`, unless `isWanted` says that it has become needless meanwhile. Touches
 * are blocked until then: before a receipt appears, the button that pays is still in sight.
 */
const openAbove = async (screen: ScreenLayout, isWanted: () => boolean, add: Add): Promise<Scene> => {
  expectScenes(1);
  try {
    const scene = await within(LONGEST_LOAD, load(screen));
    // The press shows before the new screen is drawn.
    await pause();
    if (isWanted()) update(current => ({...current, ...add(current, scene)}));
    else scene.life.endOpening(false);
    return scene;
  } finally {
    // Not before the screen is on top, or whoever waits for `atRest` would begin just before it moves.
    expectScenes(-1);
  }
};

/** Leaves the screen below in reach. */
const openBeside = async (screen: ScreenLayout, add: Add): Promise<Scene> => {
  const scene = await load(screen);
  update(current => ({...current, ...add(current, scene)}));
  return scene;
};

export const Navigation: Interface = {
  registerScreen,
  isRegistered,
  preload: async name => void (await loadScreen(name)),

  async setRoot(root, {keepsGuard} = {keepsGuard: false}) {
    if (!keepsGuard) dismissals++;
    movements++;
    const asked = ++roots;
    const base = await loadBase(root);
    if (asked !== roots) return false;
    const guard = keepsGuard ? state.guard : null;
    // The guard moves out as usual, which blocks touches: the second of two quick taps on it must not hit the new
    // screen.
    const leaving = state.guard && !guard ? [state.guard] : [];
    update(current => ({...current, rtl: isRtl(), base, pushed: [], guard, leaving}));
    return (base.kind === 'tabs' ? selectedTab(base) : base.scene).life.opened;
  },

  async push(screen, from) {
    const asked = ++movements;
    const {life} = await openAbove(
      screen,
      () => asked === movements && (from === undefined || contains(state, from)),
      ({pushed}, scene) => ({pushed: [...pushed, scene]}),
    );
    return life.opened;
  },

  async pop(from) {
    if (from === undefined || contains(state, from)) await keep(state.pushed.length - 1);
  },
  async popTo(componentId) {
    const index = Navigation.stack().findIndex(({id}) => id === componentId);
    if (index >= 0) await keep(index);
  },
  async popToRoot(from) {
    if (from === undefined || contains(state, from)) await keep(0);
  },

  async showGuard(screen) {
    const asked = dismissals;
    const scene = await load(screen);
    if (asked !== dismissals) return false;
    const guard = state.guard ?? scene;
    update(current => ({...current, guard}));
    return guard.life.opened;
  },
  async dismissGuard() {
    dismissals++;
    const {guard} = state;
    if (!guard) return;
    guard.life.popped = true;
    update(current => ({...current, guard: null, leaving: [...current.leaving, guard]}));
    await guard.life.removed;
  },

  stack() {
    const {base, pushed} = state;
    if (!base) return [];
    return [base.kind === 'tabs' ? {id: selectedTab(base).id, name: base.name} : base.scene, ...pushed];
  },
  atRest: () => until(() => !isMoving()),
  titleInFront() {
    const front = state.overlays.findLast(({modal}) => modal) ?? state.pushed.at(-1);
    const {title = ''}: {title?: string} = front?.passProps ?? {};
    return title;
  },
  isInReach(componentId) {
    const index = state.overlays.findIndex(({id}) => id === componentId);
    const isShown = index >= 0 || inView(state).includes(componentId);
    return isShown && !state.overlays.slice(index + 1).some(overlay => overlay.modal);
  },
  async uncovered(componentId) {
    const isLast = () => Navigation.stack().at(-1)?.id === componentId;
    await until(() => !isLast() || Navigation.isInReach(componentId));
    return isLast();
  },

  mergeOptions: (componentId, options) =>
    update(current =>
      changeScene(current, componentId, scene => ({options: {...scene.options, ...options}})),
    ),
  selectTab(tab) {
    const {base} = state;
    if (base?.kind === 'tabs') update(current => ({...current, base: {...base, selected: tab}}));
  },
  setTabDot(name, hasDot) {
    const {base} = state;
    if (base?.kind !== 'tabs') return;
    const tabs = base.tabs.map(tab => (tab.tab === name ? {...tab, hasDot} : tab));
    update(current => ({...current, base: {...base, tabs}}));
  },
  setDrawer(change) {
    const {base} = state;
    if (base?.kind !== 'screen' || !base.drawer) return;
    const drawer = {...base.drawer, ...change};
    update(current => ({...current, base: {...base, drawer}}));
  },

  async showOverlay({modal, staysOnTop = false, isWanted = () => true, ...screen}) {
    const add = ({overlays}: HostState, scene: Scene) => {
      const above = modal && !staysOnTop ? overlays.filter(overlay => overlay.staysOnTop) : [];
      const below = overlays.filter(overlay => !above.includes(overlay));
      return {overlays: [...below, {...scene, modal, staysOnTop}, ...above]};
    };
    const {id, life} = await (modal ? openAbove(screen, isWanted, add) : openBeside(screen, add));
    await life.opened;
    return id;
  },
  async dismissOverlay(componentId) {
    const overlay = state.overlays.find(({id}) => id === componentId);
    if (!overlay) return;
    update(current => ({...current, overlays: current.overlays.filter(other => other !== overlay)}));
    await overlay.life.removed;
  },

  setScreenListener: (componentId, listener) => void listeners.set(componentId, listener),
};

let announced: ComponentId[] = [];

/** For the components that draw the stack: the state, and what they report back. */
export const views = {
  getState: () => state,
  watch: (watcher: () => void) => {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
  /** Android may remove the app's view and create a new one, which starts without screens. */
  closed: () => update(({awaited}) => ({...EMPTY, awaited})),
  drawn(picture: HostState) {
    const before = announced;
    const now = inView(picture);
    announced = now;
    before.filter(id => !now.includes(id)).forEach(id => listeners.get(id)?.onDisappear?.());
    now.filter(id => !before.includes(id)).forEach(id => listeners.get(id)?.onAppear?.());
  },
  /** The screen has moved in. */
  arrived(id: ComponentId, life: Life) {
    life.endOpening(true);
    update(current => changeScene(current, id, () => ({settled: true})));
  },
  /** The popped screen has moved out. */
  left: (id: ComponentId) =>
    update(current => ({...current, leaving: current.leaving.filter(scene => scene.id !== id)})),
  unmounted(id: ComponentId, life: Life) {
    listeners.get(id)?.onRemove?.(life.popped ? 'pop' : 'reset');
    listeners.delete(id);
    life.endOpening(false);
    life.endRemoval();
  },
};
