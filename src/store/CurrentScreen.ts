/** Navigation accepts these ids only. */
export type ScreenId = `kolva-mobileApp.${string}`;

/** What code without a screen of its own may ask of the screen in view. `BaseScreen` fulfils it. */
export interface CurrentScreen {
  readonly currentComponentId: string;
  readonly props: Readonly<Record<string, unknown>>;
  navigateTo(screenId: ScreenId, options?: NavigateOptions): void;
  /** What the way back means on that screen. */
  onBackPress(): void;
  navigationPop(toRoot?: boolean, fromAppRoot?: boolean, callback?: () => void): void;
  resetToHomeScreen(passProps?: object): void;
  logoutAndResetToLoginScreen(callLogout?: boolean): void;
  showInfo: ShowNotice;
  showSuccess: ShowNotice;
  showWarning: ShowNotice;
  showError: ShowNotice;
  exitApp(): void;
}

export interface StatusBar {
  /** The colour of the bar's own texts. */
  style?: 'dark' | 'light';
  backgroundColor?: string;
  /** The screen draws under the bar. */
  drawBehind?: boolean;
}

export interface NavigateOptions {
  title?: string;
  /** Slides up, and can't be swiped away. */
  isModal?: boolean;
  /** Ends a flow: going back from it leads to the first screen of the stack. */
  isLastScreen?: boolean;
  popGesture?: boolean;
  passProps?: object;
  statusBar?: StatusBar;
  /** Runs after the new screen is shown. */
  callback?: () => void;
}

export interface NoticeOptions {
  /** In milliseconds. */
  timeout?: number;
  autoHide?: boolean;
  position?: 'top' | 'bottom';
  /** Runs when the notice has gone. */
  onHide?: () => unknown;
}

export type ShowNotice = (title: string, message?: string, options?: NoticeOptions) => void;
