export interface Person {
  givenName?: string;
  familyName?: string;
  /** Each with its kind, such as "mobile", and the number as it was typed into the phone. */
  phones: readonly {label?: string; number?: string}[];
  /** The address of a small picture. */
  thumbnail?: string;
}

/** "neverAskAgain": the phone shows no more questions; only its settings can change the permission. */
export type Refusal = 'denied' | 'neverAskAgain';

/** The contacts on the phone. */
export interface AddressBook {
  /** All contacts, sorted by name. Asks for permission first, as long as the phone allows the question. */
  read(this: void): Promise<Person[] | Refusal>;
  /** Opens the app's page in the phone's settings; iPhone only. */
  openSettings?: () => Promise<void>;
}
