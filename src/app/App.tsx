import {useLayoutEffect} from 'react';
import {getStatusBarConfigs} from '../core/navigation/statusBar';
import {Navigation, NavigationRoot} from '../platform/navigation';
import {timeZoneName} from '../server/timeZoneName';
import {appIsOtp} from '../store/build';
import type {MenuScreenId} from '../store/screens';
import {Colors} from '../theme/Colors';

const SPLASH: MenuScreenId = 'kolva-mobileApp.Splash';

/**
 * Loaded right after the start: the next screen, and whatever shows messages, which has to work without a connection.
 */
const NEEDED_SOON: MenuScreenId[] = [
  appIsOtp() ? 'kolva-mobileApp.OtpLoginScreen' : 'kolva-mobileApp.LoginScreen',
  'kolva-mobileApp.InAppNotification',
  'kolva-mobileApp.Alert',
  'kolva-mobileApp.Modal',
];

const launch = async (): Promise<void> => {
  await Navigation.setRoot({
    screen: {
      name: SPLASH,
      passProps: {screenName: SPLASH, isSplashScreen: true},
      options: {statusBar: getStatusBarConfigs({backgroundColor: Colors.white})},
    },
  });
  // A screen that fails to load here is loaded again when it is opened.
  await Promise.allSettled(NEEDED_SOON.map(id => Navigation.preload(id)));
  // Finding the time zone takes a while. Do it now, or the first request delays the next screen.
  timeZoneName();
};

/**
 * The phone may create the app's view again while its JavaScript keeps running: start with the splash screen each time.
 */
export const App = () => {
  useLayoutEffect(() => void launch(), []);
  return <NavigationRoot backgroundColor={Colors.white} />;
};
