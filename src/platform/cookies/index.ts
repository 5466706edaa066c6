import {TurboModuleRegistry, type TurboModule} from 'react-native';
import type {Cookies} from './types';

interface NetworkingModule extends TurboModule {
  /** Answers whether there were any. */
  clearCookies(callback: (cleared: boolean) => void): void;
}

export const cookies: Cookies = {
  clear: () =>
    new Promise(resolve => {
      const networking = TurboModuleRegistry.getEnforcing<NetworkingModule>('Networking');
      networking.clearCookies(() => resolve());
    }),
};
