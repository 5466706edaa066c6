import type {Component, ReactNode} from 'react';
import type {ImageSourcePropType} from 'react-native';

/** The id of one shown screen or overlay. The host assigns it and never uses it again. */
export type ComponentId = string;

/** What the host hands each screen and overlay that it shows, beside the opener's own properties. */
export interface HostedProps {
  componentId: ComponentId;
}

/** Any component: whoever opens the screen passes its properties. */
export type ScreenComponent = ((props: never) => ReactNode) | (new (props: never) => Component);

/** Runs when the screen is first opened, so that starting the app loads no screen but the first. */
export type ScreenLoader = () => Promise<ScreenComponent>;

export interface StatusBarOptions {
  style: 'dark' | 'light';
  backgroundColor: string;
  drawBehind: boolean;
  visible: boolean;
}

/** How a screen moves in or out. Offsets are in layout units; right-to-left layouts don't mirror them. */
export interface TransitionStep {
  translateX?: {from: number; to: number};
  translateY?: {from: number; to: number};
  opacity?: {from: number; to: number};
  /** In milliseconds. */
  duration: number;
}

export interface ScreenOptions {
  statusBar?: StatusBarOptions;
  /** A swipe from the start edge counts as a press of the back button. */
  popGesture?: boolean;
  animations?: {push: TransitionStep; pop: TransitionStep};
  /** An overlay on its way out: what lies below is in view again. */
  isLeaving?: boolean;
}

export interface ScreenLayout {
  name: string;
  passProps?: object;
  options?: ScreenOptions;
}

interface OverlayLayout extends ScreenLayout {
  /** What lies below can neither be touched nor read out while it shows. */
  modal: boolean;
  /** What opens later opens below it. */
  staysOnTop?: boolean;
  /** Asked right before a modal one shows: false if it was closed while it was loading. */
  isWanted?: () => boolean;
}

/** Slides in from the start edge. */
export interface DrawerLayout extends ScreenLayout {
  width: number;
}

export interface TabLayout extends ScreenLayout {
  tab: string;
  label: string;
  icon: ImageSourcePropType;
  activeIcon: ImageSourcePropType;
}

export interface TabsLook {
  backgroundColor: string;
  fontFamily: string;
  fontSize: number;
  selectedFontSize: number;
  /** The colour of the icons. The labels have their own, because text needs more contrast. */
  color: string;
  textColor: string;
  selectedColor: string;
  dotColor: string;
}

export interface TabsLayout {
  /** The name of all tabs together in `stack()`. */
  name: string;
  /** From the start edge to the end edge. */
  tabs: TabLayout[];
  selected: string;
  look: TabsLook;
}

export type RootLayout = {screen: ScreenLayout; drawer?: DrawerLayout} | {tabs: TabsLayout};

export interface ScreenListener {
  /** Each time the screen comes into view, after it is drawn. */
  onAppear?(): void;
  onDisappear?(): void;
  /** Once, when the screen is unmounted: it was popped, or everything was replaced. */
  onRemove?(cause: 'pop' | 'reset'): void;
}

/**
 * The one stack of screens and the overlays above it. A method that returns a `Promise<boolean>` resolves when the
 * opening animation has ended, or with false when something else replaced the screen before it opened. If the code of a
 * screen can't be loaded, the method rejects and nothing changes.
 */
export interface Navigation {
  registerScreen(name: string, loader: ScreenLoader): void;
  isRegistered(name: string): boolean;
  /** Loads a screen's code ahead of its opening. */
  preload(name: string): Promise<void>;
  /**
   * Replaces the whole stack and applies the current layout direction. Removes the guard, too, unless `keepsGuard` is
   * set.
   */
  setRoot(root: RootLayout, options?: {keepsGuard: boolean}): Promise<boolean>;
  /** Opens a screen on top. `from` is the screen that asks for it: if that has been closed, nothing opens. */
  push(screen: ScreenLayout, from?: ComponentId): Promise<boolean>;
  /** Removes the top screen, never the first. If the screen that asks (`from`) has been closed, nothing happens. */
  pop(from?: ComponentId): Promise<void>;
  popTo(componentId: ComponentId): Promise<void>;
  popToRoot(from?: ComponentId): Promise<void>;
  /**
   * Shows a screen in front of the stack until `dismissGuard` or `setRoot`. `push` and `pop` go on working behind it.
   * If there is a guard already, it stays and the new one isn't shown.
   */
  showGuard(screen: ScreenLayout): Promise<boolean>;
  dismissGuard(): Promise<void>;
  /** The open screens, the first at the bottom. Bottom tabs count as one, under their common name. */
  stack(): readonly {id: ComponentId; name: string}[];
  /** Resolves when no screen is opening or closing; at once if none is. */
  atRest(): Promise<void>;
  /** The title of the sheet or the pushed screen that the customer has before them; empty if it has none. */
  titleInFront(): string;
  /** A screen in view, or an overlay, that lies under no modal overlay. */
  isInReach(componentId: ComponentId): boolean;
  /**
   * Waits while a sheet or the guard covers the screen. Resolves with true once it is in reach, with false if it has been
   * left or another one was opened on top.
   */
  uncovered(componentId: ComponentId): Promise<boolean>;
  mergeOptions(componentId: ComponentId, options: ScreenOptions): void;
  selectTab(tab: string): void;
  /** Shows or hides a dot on a tab, which tells the customer that there is something new. */
  setTabDot(tab: string, visible: boolean): void;
  /** Opens or closes the side drawer; a disabled one can't be swiped open either. */
  setDrawer(state: {visible: boolean; enabled: boolean}): void;
  showOverlay(overlay: OverlayLayout): Promise<ComponentId>;
  dismissOverlay(componentId: ComponentId): Promise<void>;
  /** Each screen has one listener: a new one replaces the earlier one. */
  setScreenListener(componentId: ComponentId, listener: ScreenListener): void;
}
