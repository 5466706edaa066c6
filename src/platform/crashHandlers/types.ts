export interface CrashHandlers {
  /**
   * Gets every uncaught error of the app's JavaScript. The handler replaces the system's reaction, which usually is to
   * close the app. `isFatal`: the app can't go on.
   */
  onScriptError(handler: (error: unknown, isFatal: boolean) => void): void;
  /** Gets the reason of every unhandled promise rejection. The app goes on. */
  onUnhandledRejection(handler: (reason: unknown) => void): void;
  /** Gets the system's description of each crash in native code, at the latest when the app starts the next time. */
  onNativeError(handler: (description: string) => void): void;
}
