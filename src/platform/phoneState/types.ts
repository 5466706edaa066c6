/** The permission to read the phone's state, which the map needs on Android. Other systems don't have it. */
export interface PhoneState {
  /** Asks the customer, as long as the phone allows the question. */
  askToRead(this: void): Promise<boolean>;
  mayRead(this: void): Promise<boolean>;
  /** Opens the phone's settings, where the customer can change the permission. */
  openSettings(this: void): Promise<void>;
}
