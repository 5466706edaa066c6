/** One entry of the menu that the launcher shows for a long press on the app's icon. */
export interface Shortcut {
  type: string;
  title: string;
  /** The name of a launcher icon that is built into the app. */
  icon: string;
  userInfo: {
    /** The screen that it opens. */
    url: string;
  };
}

export interface Shortcuts {
  isSupported(): Promise<boolean>;
  /** Takes the place of all earlier ones; the launcher keeps them when the app has ended. */
  set(shortcuts: readonly Shortcut[]): Promise<void>;
  /** The one that the customer has started the app with. It is handed out once. */
  takeLaunched(): Promise<Shortcut | undefined>;
  /** Tells of those picked while the app runs. */
  addListener(listener: (shortcut: Shortcut) => void): {remove(): void};
}
