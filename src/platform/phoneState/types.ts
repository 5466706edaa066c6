/** Android shows a map only to those who let the app read the phone's state. Elsewhere nobody is asked. */
export interface PhoneState {
  /** The customer is asked, unless they have answered for good. */
  askToRead(this: void): Promise<boolean>;
  mayRead(this: void): Promise<boolean>;
  /** Where they can change their mind. */
  openSettings(this: void): Promise<void>;
}
