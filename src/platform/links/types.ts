export interface Links {
  /** Opens an address in whatever the system has for it: the store, the browser, the dialler. */
  openLink(address: string): Promise<void>;
  /**
   * Hands on the links that open this app: each that comes while somebody listens and, once, the one that has started
   * it, unless `skipsLaunch` says that it is too old.
   */
  followLinks(onLink: (link: string) => void, options: {skipsLaunch: boolean}): {remove(): void};
}
