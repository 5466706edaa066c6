import {TurboModuleRegistry, type TurboModule} from 'react-native';
import type {Cookies} from './types';

interface NetworkingModule extends TurboModule {
  /** Answers whether there were any, or never when the phone's web view is switched off: then it keeps none. */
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
        // Whoever has waited in vain once doesn't wait before each request.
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
