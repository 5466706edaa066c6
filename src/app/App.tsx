import {useLayoutEffect} from 'react';
import {getStatusBarConfigs} from '../core/navigation/statusBar';
import {Navigation, NavigationRoot} from '../platform/navigation';
import {timeZoneName} from '../server/timeZoneName';
import {appIsOtp} from '../store/build';
import type {MenuScreenId} from '../store/screens';
import {Colors} from '../theme/Colors';

const SPLASH: MenuScreenId = 'kolva-mobileApp.Splash';

/** What is opened next, and what has to tell the customer that the connection is gone. */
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
  // One that fails is loaded again when it is opened.
  await Promise.allSettled(NEEDED_SOON.map(id => Navigation.preload(id)));
  // The first request would hold up the next screen while it finds this out.
  timeZoneName();
};

/** The phone may start the app's view anew while its code lives on: each time it begins with the splash screen. */
export const App = () => {
  useLayoutEffect(() => void launch(), []);
  return <NavigationRoot backgroundColor={Colors.white} />;
};
