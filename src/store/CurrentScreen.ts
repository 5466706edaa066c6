import type {MenuScreenId, NavigateOptions, OpeningOf, ScreenId} from './screens';

/** What code outside a screen can do with the current one. `BaseScreen` implements it. */
export interface CurrentScreen {
  readonly currentComponentId: string;
  readonly props: Readonly<Record<string, unknown>>;
  /** Returns false, and opens nothing, while another screen is opening. */
  navigateTo<Id extends ScreenId>(screenId: Id, ...opening: OpeningOf<Id>): boolean;
  /**
   * For screens that the bank's menus name. Types can't check whether such a screen exists or which properties it
   * needs.
   */
  navigateToMenuScreen(screenId: MenuScreenId, options?: NavigateOptions): boolean;
  /** Does what the back button does on that screen. */
  onBackPress(): void;
  navigationPop(toRoot?: boolean, fromAppRoot?: boolean, callback?: () => void): void;
  /** Goes back to the nearest screen with that id; does nothing if there is none. */
  navigationPopTo(screenId: ScreenId): void;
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
