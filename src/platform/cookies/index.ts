import {TurboModuleRegistry, type TurboModule} from 'react-native';
import type {Cookies} from './types';

interface NetworkingModule extends TurboModule {
  /**
   * Calls back with whether there were any. Never calls back when the phone's web view is disabled: then it keeps no
   * cookies.
   */
  clearCookies(callback: (cleared: boolean) => void): void;
}

/** In milliseconds. */
const LONGEST_WAIT = 1000;
let wait = LONGEST_WAIT;

export const cookies: Cookies = {
  clear: () =>
    new Promise(resolve => {
      const networking = TurboModuleRegistry.getEnforcing<NetworkingModule>('Networking');
      const timer = setTimeout(() => {
        // There was no answer: don't delay every further request for it.
        wait = 0;
        resolve();
      }, wait);
      networking.clearCookies(() => {
        clearTimeout(timer);
        wait = LONGEST_WAIT;
        resolve();
      });
    }),
};
