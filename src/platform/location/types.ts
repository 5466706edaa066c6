/** In decimal degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** The customer is asked, unless they have answered for good. */
  mayLocate(this: void): Promise<boolean>;
  /** Where the phone is. It fails when nobody can tell within some seconds. */
  locate(this: void): Promise<Position>;
  /** Only an iPhone leads there. */
  openSettings?: () => Promise<void>;
}
