import {requireOptionalNativeModule} from 'expo';
import {AppRegistry} from 'react-native';
import {wrapWithBoundary} from './wrapWithBoundary';
import type {CrashHandlers} from './types';

interface NativeCrashModule {
  /** What the earlier runs of the app left behind; each text is given once. */
  takeErrors(): Promise<string[]>;
}

interface RejectionTracker {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }): void;
}

/** Only the bank's own package of the app can listen to the system's crashes. */
const nativeCrashes = requireOptionalNativeModule<NativeCrashModule>('NativeCrashModule');

export const crashHandlers: CrashHandlers = {
  onScriptError: handler => {
    ErrorUtils.setGlobalHandler((error, isFatal = false) => handler(error, isFatal));
    // React tells the system alone of what fails while it draws.
    AppRegistry.setWrapperComponentProvider(() => wrapWithBoundary(error => handler(error, true)));
  },

  onUnhandledRejection: handler => {
    const engine: RejectionTracker | null = HermesInternal;
    engine?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, reason) => handler(reason),
    });
  },

  onNativeError: handler => {
    nativeCrashes?.takeErrors().then(
      errors => errors.forEach(handler),
      () => undefined,
    );
  },
};
