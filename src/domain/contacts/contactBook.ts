import type {Contact, ContactInfo, ContactInfoType} from '../../server/services/contacts';

/** A card, deposit, IBAN or loan of somebody in the contact book. */
export interface ContactItem {
  /** The names joined by a blank, which is there without a last name too. */
  fullName: string;
  firstName?: string;
  lastName?: string;
  title?: string;
  type: ContactInfoType;
  value: string;
  local?: unknown;
  /** The contact's. */
  id: Contact['id'];
}

/** By their kinds, in the order of the book; a kind that nobody has is absent. */
export type ContactGroups = Partial<Record<ContactInfoType, ContactItem[]>>;

/** Somebody in the contact book, with all that is kept of them in the form in which it is saved. */
export interface ContactPerson extends Pick<Contact, 'firstName' | 'lastName' | 'mobileNumber' | 'email'> {
  id: string;
  infoList: ContactInfo[];
}

const toItems = ({id, firstName, lastName, infoList = []}: Contact): ContactItem[] =>
  infoList
    .filter(({type, value}) => type && value)
    .map(({title, type, value, local}) => ({
      fullName: `${firstName ?? ''} ${lastName ?? ''}`,
      firstName,
      lastName,
      title,
      type,
      value,
      local,
      id,
    }));

export const toGroups = (contacts: readonly Contact[]): ContactGroups => {
  const groups: ContactGroups = {};
  for (const item of contacts.flatMap(toItems)) (groups[item.type] ??= []).push(item);
  return groups;
};

export const toPerson = ({
  id,
  firstName,
  lastName,
  mobileNumber,
  email,
  infoList = [],
}: Contact): ContactPerson => ({
  id: String(id),
  firstName,
  lastName,
  mobileNumber,
  email,
  infoList: infoList.map(({title, value, type}) => ({title, value, contactInfoType: type})),
});
