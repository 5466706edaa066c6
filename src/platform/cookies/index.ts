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

export const cookies: Cookies = {
  clear: () =>
    new Promise(resolve => {
      const networking = TurboModuleRegistry.getEnforcing<NetworkingModule>('Networking');
      const timer = setTimeout(resolve, LONGEST_WAIT);
      networking.clearCookies(() => {
        clearTimeout(timer);
        resolve();
      });
    }),
};
