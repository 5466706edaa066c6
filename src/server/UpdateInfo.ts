/** What the server says of a newer version of the app; any answer may carry it. */
export interface UpdateInfo {
  /** The app must not be used until it is updated. */
  forceUpdate?: boolean;
  /** Where the new version is. */
  link?: string;
  /** What has changed, by permission code; the lines under "global" are for everybody. */
  list?: Record<string, string[]>;
}
