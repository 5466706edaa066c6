import type {CrashHandlers} from './types';

export const crashHandlers: CrashHandlers = {
  // Also gets the errors while React renders.
  onScriptError: handler => window.addEventListener('error', ({error}) => handler(error, true)),
  onUnhandledRejection: handler =>
    window.addEventListener('unhandledrejection', ({reason}) => handler(reason)),
  // A page has no native code that could crash.
  onNativeError: () => undefined,
};
