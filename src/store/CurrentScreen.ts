import type {MenuScreenId, NavigateOptions, OpeningOf, ScreenId} from './screens';

/** What code without a screen of its own may ask of the screen in view. `BaseScreen` fulfils it. */
export interface CurrentScreen {
  readonly currentComponentId: string;
  readonly props: Readonly<Record<string, unknown>>;
  /** False when nothing opens: another screen is just opening. */
  navigateTo<Id extends ScreenId>(screenId: Id, ...opening: OpeningOf<Id>): boolean;
  /** The same for what only a menu of the bank names: nothing tells here whether the screen exists or what it needs. */
  navigateToMenuScreen(screenId: MenuScreenId, options?: NavigateOptions): boolean;
  /** What the way back means on that screen. */
  onBackPress(): void;
  navigationPop(toRoot?: boolean, fromAppRoot?: boolean, callback?: () => void): void;
  /** Goes back to the nearest screen of that id; without one nothing moves. */
  navigationPopTo(screenId: MenuScreenId): void;
  resetToHomeScreen(passProps?: object): void;
  logoutAndResetToLoginScreen(callLogout?: boolean): void;
  showInfo: ShowNotice;
  showSuccess: ShowNotice;
  showWarning: ShowNotice;
  showError: ShowNotice;
  exitApp(): void;
}

export interface NoticeOptions {
  /** In milliseconds. */
  timeout?: number;
  autoHide?: boolean;
  /** Emit 'dismiss-notice' with the same value to take the notice away. */
  about?: unknown;
  position?: 'top' | 'bottom';
  /** Runs when the notice has gone. */
  onHide?: () => unknown;
}

export type ShowNotice = (title: string, message?: string, options?: NoticeOptions) => void;
