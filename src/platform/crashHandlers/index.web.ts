import type {CrashHandlers} from './types';

export const crashHandlers: CrashHandlers = {
  // What fails while React draws comes here too.
  onScriptError: handler => window.addEventListener('error', ({error}) => handler(error, true)),
  onUnhandledRejection: handler =>
    window.addEventListener('unhandledrejection', ({reason}) => handler(reason)),
  // A page has no other code than its script.
  onNativeError: () => undefined,
};
