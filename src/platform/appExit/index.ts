import {BackHandler} from 'react-native';
import {restartApp} from '../restart';

/** Closes the app. The phone may keep it in memory: opened again, it begins anew, with nothing of the customer. */
export const exitApp = (): void => {
  BackHandler.exitApp();
  // Without its view there is nothing left to restart.
  restartApp().catch(() => undefined);
};
