import {BackHandler} from 'react-native';
import {restartApp} from '../restart';

/** Closes the app. The phone may keep it in memory, so it is restarted as well: no data of the customer stays there. */
export const exitApp = (): void => {
  BackHandler.exitApp();
  // Fails if the app's view is gone already; then there is nothing to restart.
  restartApp().catch(() => undefined);
};
