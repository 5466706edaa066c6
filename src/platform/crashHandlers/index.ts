import {requireOptionalNativeModule} from 'expo';
import {AppRegistry} from 'react-native';
import {wrapWithBoundary} from './wrapWithBoundary';
import type {CrashHandlers} from './types';

interface NativeCrashModule {
  /** Descriptions of the crashes in earlier runs of the app. Each is returned once. */
  takeErrors(): Promise<string[]>;
}

interface RejectionTracker {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }): void;
}

/** Only the bank's own build of the app contains this module, which records native crashes. */
const nativeCrashes = requireOptionalNativeModule<NativeCrashModule>('NativeCrashModule');

export const crashHandlers: CrashHandlers = {
  onScriptError: handler => {
    ErrorUtils.setGlobalHandler((error, isFatal = false) => handler(error, isFatal));
    // Errors while React renders don't reach that handler. An error boundary around the whole app catches them.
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
