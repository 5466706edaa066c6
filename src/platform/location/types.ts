/** In decimal degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** Asks for permission first, as long as the phone allows the question. */
  mayLocate(this: void): Promise<boolean>;
  /** The phone's position. Rejects when it isn't found within some seconds. */
  locate(this: void): Promise<Position>;
  /** Opens the app's page in the phone's settings; iPhone only. */
  openSettings?: () => Promise<void>;
}
