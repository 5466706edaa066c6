import {Keyboard} from 'react-native';
import {Navigation, type RootLayout, type ScreenLayout} from '../../platform/navigation';
import {SessionManager} from '../../server/SessionManager';
import {appThemeIsPro} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getBottomTabItems, getBottomTabs} from './bottomTabs';
import {lockNavigation} from './navigationLock';
import {drawerDefaultProps} from './sideDrawer';
import {getStatusBarConfigs, TRANSPARENT_STATUSBAR_CONFIGS} from './statusBar';
import type {MenuScreenId, StatusBar} from '../../store/screens';

/**
 * Replaces the whole stack, even while another screen is opening. Resolves to false if a later call has replaced it
 * again. While a customer is being asked for the password, that screen stays on top.
 */
const replaceStack = async (root: RootLayout): Promise<boolean> => {
  Keyboard.dismiss();
  const free = lockNavigation(2000);
  try {
    return await Navigation.setRoot(root, {keepsGuard: SessionManager.isLogin()});
  } finally {
    free();
  }
};

export interface FirstScreenOptions {
  title?: string;
  passProps?: object;
  statusBar?: StatusBar;
}

const firstScreen = (
  screenName: MenuScreenId,
  {title = '', passProps, statusBar}: FirstScreenOptions,
): ScreenLayout => ({
  name: screenName,
  passProps: {screenName, isModal: false, title, ...passProps},
  options: {statusBar: getStatusBarConfigs(statusBar)},
});

export const replaceStackByScreen = (
  screenName: MenuScreenId,
  options: FirstScreenOptions,
  withDrawer = false,
): Promise<boolean> =>
  replaceStack({
    screen: firstScreen(screenName, options),
    drawer: withDrawer && !appThemeIsPro() ? drawerDefaultProps : undefined,
  });

const HOME: MenuScreenId = 'kolva-mobileApp.Home';

/** Loads the code of the first screens after the login. Rejects if it can't be loaded. */
export const preloadHome = async (): Promise<void> => {
  const screens = appThemeIsPro() ? getBottomTabItems() : [{name: HOME}, drawerDefaultProps];
  await Promise.all(screens.map(({name}) => Navigation.preload(name)));
};

/** The login is complete: the bank waits for no second step. */
const completeLogin = (): void => {
  GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: false});
};

export const resetToBasicHomeScreen = (passProps?: object): Promise<boolean> => {
  completeLogin();
  return replaceStackByScreen(HOME, {passProps, statusBar: TRANSPARENT_STATUSBAR_CONFIGS}, true);
};

export const resetToProHomeScreen = (passProps?: object): Promise<boolean> => {
  completeLogin();
  return replaceStack({tabs: getBottomTabs(passProps)});
};
