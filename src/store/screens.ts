export interface StatusBar {
  /** The colour of the bar's own texts. */
  style?: 'dark' | 'light';
  backgroundColor?: string;
  /** The screen draws under the bar. */
  drawBehind?: boolean;
}

/** The properties of a screen that the frame around it reads. */
export interface FrameProps {
  title?: string;
  isModal?: boolean;
  isLastScreen?: boolean;
  statusBar?: StatusBar;
  /** Replaces the screen's own back action. An empty function blocks the way back. */
  customBackButtonBehavior?: () => void;
}

export interface NavigateOptions<Props = object> {
  title?: string;
  /** Slides up, and can't be swiped away. */
  isModal?: boolean;
  /** Ends a flow: going back from it leads to the first screen of the stack. */
  isLastScreen?: boolean;
  popGesture?: boolean;
  passProps?: Props;
  statusBar?: StatusBar;
  /** Runs after the new screen is shown. */
  callback?: () => void;
}

/**
 * Every screen of the app, and the properties that it is opened with. A screen adds itself beside its class:
 *
 *     declare module '../../store/screens' {
 *       interface Screens {
 *         'kolva-mobileApp.ValidateCardForm': ValidateCardFormProps;
 *         'kolva-mobileApp.ChangePassword': undefined;
 *       }
 *     }
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the screens fill it
export interface Screens {}

export type ScreenId = keyof Screens;

/** A screen that a menu of the bank names. This build may not contain it. */
export type MenuScreenId = `kolva-mobileApp.${string}`;

type PropsOf<Id extends ScreenId> = Screens[Id] extends undefined ? FrameProps : Screens[Id] & FrameProps;

/** Its properties may be left out where the screen needs none. */
export type OpeningOf<Id extends ScreenId> =
  Partial<PropsOf<Id>> extends PropsOf<Id>
    ? [options?: NavigateOptions<PropsOf<Id>>]
    : [options: NavigateOptions<PropsOf<Id>> & {passProps: PropsOf<Id>}];
