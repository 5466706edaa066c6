export interface CrashHandlers {
  /**
   * Gets every error of the app's script that nothing has caught; what the system would do about it, closing the app
   * as a rule, is then the handler's to decide. `isFatal`: the app can't go on as it was.
   */
  onScriptError(handler: (error: unknown, isFatal: boolean) => void): void;
  /** Gets the reason of every promise that failed without anybody waiting for it. The app goes on. */
  onUnhandledRejection(handler: (reason: unknown) => void): void;
  /** Gets the system's texts on what brought the app down outside its script, at the latest at the next start. */
  onNativeError(handler: (description: string) => void): void;
}
