import {Keyboard, StyleSheet, View} from 'react-native';
import {i18n} from '../i18n/i18n';
import {addBackHandler} from '../platform/backButton';
import {Navigation, type HostedProps} from '../platform/navigation';
import {onOutdated} from '../domain/outdated';
import {SessionManager} from '../server/SessionManager';
import {appIsOtp, appThemeIsPro} from '../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../store/CurrentScreen';
import {eventEmitter, MISTAKE} from '../store/eventEmitter';
import {GlobalStore} from '../store/GlobalStore';
import type {FrameProps, MenuScreenId, NavigateOptions, OpeningOf, ScreenId} from '../store/screens';
import {AppConfiguration} from './AppConfiguration';
import {BaseComponent} from './BaseComponent';
import {getSlideRightLeftAnimationConfigs, getSlideUpDownAnimationConfigs} from './navigation/animations';
import {showPasswordScreen} from './navigation/showPasswordScreen';
import {isTabId, TAB_IDS} from './navigation/bottomTabs';
import {isNavigationLocked, lockNavigation, unlockNavigation} from './navigation/navigationLock';
import {setDrawerVisibility} from './navigation/sideDrawer';
import {
  replaceStackByScreen,
  resetToBasicHomeScreen,
  resetToProHomeScreen,
  type FirstScreenOptions,
} from './navigation/stackResets';
import {getStatusBarConfigs, TRANSPARENT_STATUSBAR_CONFIGS} from './navigation/statusBar';
import {logOut} from './signIn/logOut';

/** What every screen receives beside its own properties. */
export interface ScreenProps extends Partial<HostedProps>, FrameProps {
  screenName?: MenuScreenId;
}

/** Asks for the password of a customer whose session has ended, over whatever else is going on. */
const LOGIN_MODAL = 'kolva-mobileApp.LoginModal';
const LOGIN_SCREEN = 'kolva-mobileApp.LoginScreen';
const OTP_LOGIN_SCREEN = 'kolva-mobileApp.OtpLoginScreen';

/**
 * The base of every screen: navigation, the back button, and the hooks `onShow`, `onReturn`, `onHide` and `onBack`. It
 * uses none of React's lifecycle methods, so a screen may define them without calling `super`.
 */
export class BaseScreen<Props = object, State = object>
  extends BaseComponent<Props & ScreenProps, State>
  implements CurrentScreen
{
  static readonly TRANSPARENT_STATUSBAR_CONFIGS = {...TRANSPARENT_STATUSBAR_CONFIGS};

  /** The last screen of a flow, such as a receipt: going back from here leads to the first screen. */
  readonly isLastScreen: boolean;
  /** One more press of the back button leaves the app. */
  private backClickPressed = false;

  constructor(props: Props & ScreenProps) {
    super(props);
    this.isLastScreen = props.isLastScreen ?? false;
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: ''});

    const id = this.currentComponentId;
    const backButton = addBackHandler(() => Navigation.isInReach(id) && this.onAndroidBackButtonPress());
    let isOutdated = false;
    const stopWatching = onOutdated(() => {
      // A sheet above the screen would lose what belongs to it below.
      isOutdated = !Navigation.isInReach(id);
      if (!isOutdated) this.onReturn();
    });
    Navigation.setScreenListener(id, {
      onAppear: () => {
        unlockNavigation();
        this.overrideCurrentScope();
        if (isOutdated) this.onReturn();
        else this.onShow();
        isOutdated = false;
      },
      onDisappear: () => this.onHide(),
      onRemove: cause => {
        backButton.remove();
        stopWatching();
        this.unsubscribe();
        if (cause === 'pop') this.onBack();
      },
    });
  }

  /** Runs each time the screen appears: opened, uncovered again, or chosen as a tab. */
  onShow(): void {}
  /**
   * Runs when the app is back after a minute or more, or on another day, and after a renewed login: what the screen shows
   * may be out of date. If another screen covers it then, this runs in place of `onShow` when it appears again.
   */
  onReturn(): void {
    this.onShow();
    // Draws dates again.
    this.forceUpdate();
  }
  /** Runs each time it goes out of sight: covered, left, or another tab was chosen. */
  onHide(): void {}
  /** Runs once when the customer has gone back from the screen, but not when the whole stack was replaced. */
  onBack(): void {}

  navigateTo<Id extends ScreenId>(screenId: Id, ...[options]: OpeningOf<Id>): boolean {
    return this.navigateToMenuScreen(screenId, options);
  }

  navigateToMenuScreen(screenId: MenuScreenId, options: NavigateOptions = {}): boolean {
    const {title = '', isModal = false, isLastScreen = false, popGesture = true} = options;
    const {passProps, statusBar = {}, callback} = options;
    Keyboard.dismiss();
    setDrawerVisibility(false);
    const isLoginModal = screenId === LOGIN_MODAL;
    if (!isLoginModal && (!Navigation.isRegistered(screenId) || isNavigationLocked())) return false;

    eventEmitter.emit('dismiss-notice', MISTAKE);
    // The password screen doesn't lock navigation: the receipt of a payment may still open behind it.
    const free = isLoginModal ? undefined : lockNavigation(2000);
    const layout = {
      name: screenId,
      passProps: {screenName: screenId, isModal, isLastScreen, title, statusBar, ...passProps},
      options: {
        popGesture: popGesture && !isLastScreen && !isModal,
        statusBar: getStatusBarConfigs(statusBar),
        animations: isModal ? getSlideUpDownAnimationConfigs() : getSlideRightLeftAnimationConfigs(),
      },
    };
    const opening = isLoginModal
      ? showPasswordScreen(layout)
      : Navigation.push(layout, this.currentComponentId);
    this.follow(opening.finally(free), callback);
    return true;
  }

  /** Removes the top screen, or all but the first. */
  navigationPop = (toRoot = false, fromAppRoot = false, callback?: () => void): void => {
    Keyboard.dismiss();
    if (isNavigationLocked()) return;
    const from = fromAppRoot ? undefined : this.currentComponentId;
    if (toRoot) {
      void Navigation.popToRoot(from).finally(lockNavigation(1000)).then(callback);
    } else {
      void Navigation.pop(from);
      callback?.();
    }
  };

  /** Goes back to the nearest screen of that id; without one nothing moves. */
  navigationPopTo(screenId: ScreenId, {callback}: {callback?: () => void} = {}): void {
    const target = Navigation.stack()
      .slice(0, -1)
      .findLast(({name}) => name === screenId);
    if (target) void Navigation.popTo(target.id).then(callback);
  }

  /** Goes back to the screen that opened this one, also when further screens are open above this one. */
  returnToOpener = (): void => {
    const stack = Navigation.stack();
    const opener = stack[stack.findIndex(({id}) => id === this.currentComponentId) - 1];
    if (opener) void Navigation.popTo(opener.id);
  };

  /** Replaces the whole stack by this screen. `withDrawer` has an effect in the "basic" theme only. */
  resetToScreen(
    screenId: MenuScreenId,
    {callback, ...options}: FirstScreenOptions & {callback?: () => void} = {},
    withDrawer = false,
  ): void {
    Keyboard.dismiss();
    if (!Navigation.isRegistered(screenId) || isNavigationLocked()) return;
    this.follow(replaceStackByScreen(screenId, options, withDrawer), callback);
  }

  /** Opens the home screen or, if nobody is logged in, the login page. */
  resetToHomeScreen(passProps?: object): void {
    if (!SessionManager.isLogin()) return this.resetToMobileBankLoginScreen();
    this.follow(appThemeIsPro() ? resetToProHomeScreen(passProps) : resetToBasicHomeScreen(passProps));
  }

  resetToMobileBankLoginScreen(passProps?: object): void {
    this.resetToScreen(LOGIN_SCREEN, {passProps, statusBar: TRANSPARENT_STATUSBAR_CONFIGS});
  }

  resetToOtpLoginScreen(passProps?: object): void {
    this.resetToScreen(OTP_LOGIN_SCREEN, {
      passProps: {customBackButtonBehavior: this.confirmAppExit, ...passProps},
      statusBar: TRANSPARENT_STATUSBAR_CONFIGS,
    });
  }

  navigateToOtpLoginScreen(): void {
    this.navigateToMenuScreen(OTP_LOGIN_SCREEN, {statusBar: TRANSPARENT_STATUSBAR_CONFIGS});
  }

  /** Removes the customer's data and opens the login screen, even while another screen is opening. */
  logoutAndResetToLoginScreen(callLogout = true): void {
    logOut({tellsBank: callLogout});
    // In the app for one-time passwords nothing lies behind the login screen: "back" asks whether to leave the app.
    const passProps = appIsOtp() ? {customBackButtonBehavior: this.confirmAppExit} : undefined;
    const loginScreen = appIsOtp() ? OTP_LOGIN_SCREEN : LOGIN_SCREEN;
    this.follow(replaceStackByScreen(loginScreen, {passProps, statusBar: TRANSPARENT_STATUSBAR_CONFIGS}));
    // `LoginScreen` opens a session itself, `OtpLoginScreen` doesn't.
    if (appIsOtp()) AppConfiguration.getCardSession().catch(() => undefined);
  }

  confirmLogout(callback?: () => void): void {
    this.logoutAndResetToLoginScreen();
    callback?.();
  }

  /** What the back button does. A screen that needs something else assigns its own function. */
  onBackPress = (): void => {
    const tab = GlobalStore.get(KEYS.CURRENT_TAB_ID);
    if (appThemeIsPro() && isTabId(tab)) {
      if (tab === TAB_IDS.HOME) this.doubleBackToExit();
      else Navigation.selectTab(TAB_IDS.HOME);
    } else if (tab === 'login') this.exitApp();
    else this.navigationPop(this.isLastScreen);
  };

  doubleBackToExit = (): void => {
    if (this.backClickPressed) {
      this.backClickPressed = false;
      this.exitApp();
      return;
    }
    this.backClickPressed = true;
    const onHide = () => {
      this.backClickPressed = false;
      return false;
    };
    this.showInfo('', i18n('messages.confirmExit'), {timeout: 1500, position: 'bottom', onHide});
  };

  onAndroidBackButtonPress(): boolean {
    const {customBackButtonBehavior} = this.props;
    if (customBackButtonBehavior) customBackButtonBehavior();
    else this.onBackPress();
    return true;
  }

  /** Makes this the screen that `getCurrentScreen` returns, for code that isn't part of a screen. */
  overrideCurrentScope(): void {
    GlobalStore.set({key: KEYS.SCREEN_SCOPE, value: this});
  }

  setDrawerVisibility(visible?: boolean): void {
    setDrawerVisibility(visible);
  }

  /** The shadow above the bottom tabs. The screen of each tab draws it. */
  static renderBottomTabElevation() {
    return <View pointerEvents="none" style={styles.bottomTabElevation} />;
  }

  /** Runs the callback once the screen is shown, or shows an error if the screen's code can't be loaded. */
  private follow(movement: Promise<boolean>, callback?: () => void): void {
    movement.then(
      isShown => isShown && callback?.(),
      () => this.showError('', i18n('exceptions.noConnection')),
    );
  }
}

const styles = StyleSheet.create({
  bottomTabElevation: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 1,
    backgroundColor: '#ffffff',
    elevation: 15,
    boxShadow: '0px -1px 5px rgba(0, 0, 0, 0.3)',
  },
});
