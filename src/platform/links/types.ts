export interface Links {
  /** Opens an address in whatever the system has for it: the store, the browser, the dialler. */
  openLink(address: string): Promise<void>;
  /**
   * Hands on the links that open this app: the one that has started it, once, and each that comes while somebody
   * listens.
   */
  followLinks(onLink: (link: string) => void): {remove(): void};
}
