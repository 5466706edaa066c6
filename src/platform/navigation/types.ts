import type {ComponentType} from 'react';

/** Names one shown screen or overlay; the same screen opened twice has two. */
export type ComponentId = string;

/** What the host hands each screen and overlay that it shows, beside the opener's own properties. */
export interface HostedProps {
  componentId: ComponentId;
}

/** Runs when the screen is first opened, so that starting the app loads no screen but the first. */
export type ScreenLoader = () => Promise<ComponentType<HostedProps>>;

export interface StatusBarOptions {
  style: 'dark' | 'light';
  backgroundColor: string;
  drawBehind: boolean;
  visible: boolean;
}

/** One way in or out: offsets are in layout units and never mirrored by the platform. */
export interface TransitionStep {
  translateX?: {from: number; to: number};
  translateY?: {from: number; to: number};
  opacity?: {from: number; to: number};
  /** In milliseconds. */
  duration: number;
}

export interface ScreenOptions {
  statusBar?: StatusBarOptions;
  /** The screen can be swiped away from its start edge. */
  popGesture?: boolean;
  animations?: {push: TransitionStep; pop: TransitionStep};
}

export interface ScreenLayout {
  name: string;
  /** Chosen by the host when absent. */
  id?: ComponentId;
  passProps?: object;
  options?: ScreenOptions;
}

export interface DrawerLayout extends ScreenLayout {
  id: ComponentId;
  side: 'left' | 'right';
  width: number;
}

export interface TabLayout extends ScreenLayout {
  id: ComponentId;
  label: string;
  icon: number;
  activeIcon: number;
}

export interface TabsLayout {
  id: ComponentId;
  tabs: TabLayout[];
  selectedIndex: number;
  look: {
    backgroundColor: string;
    fontFamily: string;
    fontSize: number;
    selectedFontSize: number;
    color: string;
    selectedColor: string;
  };
}

export type RootLayout = {screen: ScreenLayout; drawer?: DrawerLayout} | {tabs: TabsLayout};

export interface VisibilityListener {
  onAppear?(): void;
  onDisappear?(): void;
}

/**
 * The screen stack of the app and the overlays above it. Every operation that moves screens returns a result that
 * ends when the movement has ended, also when the screen was removed before it opened.
 */
export interface Navigation {
  registerScreen(name: string, loader: ScreenLoader): void;
  isRegistered(name: string): boolean;
  /** Replaces everything under the one root stack. */
  setRoot(root: RootLayout): Promise<void>;
  /** Opens a screen above the stack that holds the given one. */
  push(from: ComponentId, screen: ScreenLayout): Promise<ComponentId>;
  pop(componentId: ComponentId): Promise<void>;
  popTo(componentId: ComponentId): Promise<void>;
  popToRoot(componentId: ComponentId): Promise<void>;
  mergeOptions(componentId: ComponentId, options: ScreenOptions): void;
  selectTab(tabsId: ComponentId, tabId: ComponentId): void;
  /** Opens or closes the side drawer; a disabled one can't be swiped open either. */
  setDrawer(drawerId: ComponentId, state: {visible: boolean; enabled: boolean}): void;
  showOverlay(overlay: ScreenLayout): Promise<ComponentId>;
  dismissOverlay(componentId: ComponentId): Promise<void>;
  /** Tells each time the screen comes into view, after it is drawn, and each time it leaves it. */
  addVisibilityListener(componentId: ComponentId, listener: VisibilityListener): {remove(): void};
}
