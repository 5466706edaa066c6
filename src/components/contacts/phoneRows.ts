import {digitsToDial} from '../../domain/contacts/phoneNumbers';
import type {Person} from '../../platform/addressBook';
import {searchFor} from '../../util/search';

/** One number of somebody in the phone's address book. */
export interface PhoneRow {
  name: string;
  /** As written in the address book. */
  phoneNumber: string;
  /** The digits to dial, without spaces and other marks. */
  digits: string;
  thumbnail?: string;
}

/** The numbers of the given kinds, such as "mobile". A number that a person has twice is listed once. */
export const toPhoneRows = (people: readonly Person[], kinds: readonly string[]): PhoneRow[] => {
  const rows = people.flatMap(({givenName, familyName, phones, thumbnail}) =>
    phones
      .filter(({label = '', number}) => number && kinds.includes(label))
      .map(({number: phoneNumber = ''}) => ({
        name: [givenName, familyName].filter(Boolean).join(' '),
        phoneNumber,
        digits: digitsToDial(phoneNumber),
        thumbnail,
      })),
  );
  const unique = new Map(rows.toReversed().map(row => [`${row.digits} ${row.name}`, row]));
  return rows.filter(row => unique.get(`${row.digits} ${row.name}`) === row);
};

export const findByName = (rows: readonly PhoneRow[], text = ''): readonly PhoneRow[] => {
  const isFound = searchFor(text);
  return rows.filter(({name}) => isFound(name));
};
