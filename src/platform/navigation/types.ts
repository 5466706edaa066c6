import type {Component, ReactNode} from 'react';
import type {ImageSourcePropType} from 'react-native';

/** Names one shown screen or overlay. The host chooses it, and never uses it again. */
export type ComponentId = string;

/** What the host hands each screen and overlay that it shows, beside the opener's own properties. */
export interface HostedProps {
  componentId: ComponentId;
}

/** Whatever properties it takes: its opener passes them. */
export type ScreenComponent = ((props: never) => ReactNode) | (new (props: never) => Component);

/** Runs when the screen is first opened, so that starting the app loads no screen but the first. */
export type ScreenLoader = () => Promise<ScreenComponent>;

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
  /** A swipe from the start edge counts as a press of the back button. */
  popGesture?: boolean;
  animations?: {push: TransitionStep; pop: TransitionStep};
}

export interface ScreenLayout {
  name: string;
  passProps?: object;
  options?: ScreenOptions;
}

interface OverlayLayout extends ScreenLayout {
  /** What lies below can neither be touched nor read out while it shows. */
  modal: boolean;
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
  /** Of the icons; the words under them need more contrast. */
  color: string;
  textColor: string;
  selectedColor: string;
  dotColor: string;
}

export interface TabsLayout {
  /** Under which the tabs together stand in the stack. */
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
 * The one stack of screens and the overlays above it. A result that tells whether the screen was shown ends when the
 * movement has ended; it is false when something else took the screen's place before it opened. A screen whose code
 * can't be loaded rejects and leaves everything as it was.
 */
export interface Navigation {
  registerScreen(name: string, loader: ScreenLoader): void;
  isRegistered(name: string): boolean;
  /** Loads a screen's code ahead of its opening. */
  preload(name: string): Promise<void>;
  /** Replaces the whole stack; the layout direction in force is taken over. A guard goes, unless it is to be kept. */
  setRoot(root: RootLayout, options?: {keepsGuard: boolean}): Promise<boolean>;
  /** Opens a screen on top. A screen that has gone itself (`from`) opens nothing. */
  push(screen: ScreenLayout, from?: ComponentId): Promise<boolean>;
  /** Removes the top screen, never the first. A screen that has gone itself (`from`) removes nothing. */
  pop(from?: ComponentId): Promise<void>;
  popTo(componentId: ComponentId): Promise<void>;
  popToRoot(from?: ComponentId): Promise<void>;
  /**
   * Puts a screen in front of the stack, until it is dismissed or everything is replaced. The ways back and forth
   * work behind it. While there is one, another changes nothing.
   */
  showGuard(screen: ScreenLayout): Promise<boolean>;
  dismissGuard(): Promise<void>;
  /** The open screens, the first at the bottom. Bottom tabs count as one, under their common name. */
  stack(): readonly {id: ComponentId; name: string}[];
  /** In view, and under no modal overlay. */
  isInReach(componentId: ComponentId): boolean;
  mergeOptions(componentId: ComponentId, options: ScreenOptions): void;
  selectTab(tab: string): void;
  /** A dot on a tab: something there wants to be seen. */
  setTabDot(tab: string, visible: boolean): void;
  /** Opens or closes the side drawer; a disabled one can't be swiped open either. */
  setDrawer(state: {visible: boolean; enabled: boolean}): void;
  showOverlay(overlay: OverlayLayout): Promise<ComponentId>;
  dismissOverlay(componentId: ComponentId): Promise<void>;
  /** One for each screen: a later one takes the place of an earlier one. */
  setScreenListener(componentId: ComponentId, listener: ScreenListener): void;
}
