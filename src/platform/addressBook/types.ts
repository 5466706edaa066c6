export interface Person {
  givenName?: string;
  familyName?: string;
  /** Each with its kind, such as "mobile", and the number as it was typed into the phone. */
  phones: readonly {label?: string; number?: string}[];
  /** The address of a small picture. */
  thumbnail?: string;
}

/** "neverAskAgain": only the settings of the phone can change it now. */
export type Refusal = 'denied' | 'neverAskAgain';

/** Whom the phone knows. */
export interface AddressBook {
  /** Everybody, by name. The customer is asked first, unless they have answered for good. */
  read(this: void): Promise<Person[] | Refusal>;
  /** Only an iPhone leads there. */
  openSettings?: () => Promise<void>;
}
