import type {Contact, ContactInfo, ContactInfoType, ContactSaveRequest} from '../../server/services/contacts';
import {convertNumbersToEnglish} from '../../util/digits';
import {listOf, oneOf, record, text, withDefault} from '../../util/readers';
import {withoutUnseen} from '../../util/texts';

/** A card, deposit, IBAN or loan of somebody in the contact book. */
export interface ContactItem {
  /** First and last name with a blank between them. The blank is there without a last name too. */
  fullName: string;
  firstName?: string;
  lastName?: string;
  title?: string;
  type: ContactInfoType;
  value: string;
  local?: unknown;
  /** The id of the contact. */
  id: Contact['id'];
}

/** The accounts of all contacts by kind, in the order of the contact book. A kind without accounts is absent. */
export type ContactGroups = Partial<Record<ContactInfoType, ContactItem[]>>;

const DETAILS = ['firstName', 'lastName', 'mobileNumber', 'email'] as const;

/** A contact that hasn't been saved yet. */
export interface NewContact extends Pick<Contact, (typeof DETAILS)[number]> {
  infoList: ContactInfo[];
}

/** A contact with everything that the bank stores of it, in the form in which it is saved. */
export interface ContactPerson extends NewContact {
  id: string;
}

/** What a contact is called, even if the bank knows no name. */
export const nameOf = ({firstName, lastName, mobileNumber}: Partial<ContactPerson>): string =>
  [firstName, lastName].filter(Boolean).join(' ') || mobileNumber || '-';

/**
 * The number of a contact's account as it is paid to and shown. The contact book may hold it in groups, with blanks or
 * dashes between them; deposits and loans have dashes of their own.
 */
export const plainNumber = (value: string, kind: ContactInfoType): string => {
  const plain = withoutUnseen(convertNumbersToEnglish(value));
  return kind === 'CARD' || kind === 'IBAN' ? plain.replaceAll('-', '') : plain;
};

const readAccounts = listOf(
  record<Pick<ContactItem, 'type' | 'value' | 'title' | 'local'>>(
    {type: oneOf('CARD', 'DEPOSIT', 'IBAN', 'LOAN'), value: text},
    {title: text, local: value => value},
  ),
);

/** Leaves out values of the wrong type, since every list of destinations shows these items. */
const toItems = ({id, infoList, ...names}: Contact): ContactItem[] => {
  const [firstName, lastName] = [text(names.firstName), text(names.lastName)];
  const fullName = `${firstName ?? ''} ${lastName ?? ''}`;
  return (readAccounts(infoList) ?? []).map(account => ({
    fullName,
    firstName,
    lastName,
    ...account,
    value: plainNumber(account.value, account.type),
    id,
  }));
};

export const toGroups = (contacts: readonly Contact[]): ContactGroups => {
  const groups: ContactGroups = {};
  for (const item of contacts.flatMap(toItems)) (groups[item.type] ??= []).push(item);
  return groups;
};

/** Keeps entries of unknown kinds: the bank deletes every entry that isn't sent back. */
const readInfoList = listOf(
  record<{type: string; value: string; title: string}>(
    {type: text, value: text, title: withDefault(text, '')},
    {},
  ),
);

export const toPerson = ({id, infoList, ...person}: Contact): ContactPerson => ({
  id: String(id),
  firstName: text(person.firstName),
  lastName: text(person.lastName),
  mobileNumber: text(person.mobileNumber),
  email: text(person.email),
  infoList: (readInfoList(infoList) ?? []).map(({title, value, type}) => ({
    title,
    value,
    contactInfoType: type as ContactInfoType,
  })),
});

/** What was typed with Persian digits comes back from the bank with ASCII ones. */
const isSameText = (one = '', other = ''): boolean =>
  convertNumbersToEnglish(one) === convertNumbersToEnglish(other);

const isSameAccount = (a: ContactInfo, b: ContactInfo): boolean =>
  a.contactInfoType === b.contactInfoType && isSameText(a.value, b.value);

export const isSameInfo = (a: ContactInfo, b: ContactInfo): boolean =>
  isSameAccount(a, b) && isSameText(a.title, b.title);

/** Removes one entry. If the list has an equal one, that stays. */
export const withoutInfo = (infoList: readonly ContactInfo[], gone: ContactInfo): ContactInfo[] => {
  const place = infoList.findIndex(info => isSameInfo(info, gone));
  return infoList.filter((_, index) => index !== place);
};

/** Applies the customer's changes, from `before` to `after`, to the list at the bank. New entries come last. */
const withChanges = (
  infoList: readonly ContactInfo[],
  before: readonly ContactInfo[],
  after: readonly ContactInfo[],
): ContactInfo[] => {
  /** Finds the entry in the list. Its title may have been changed elsewhere meanwhile. */
  const asHeld = (list: readonly ContactInfo[], wanted: ContactInfo): ContactInfo =>
    list.find(info => isSameInfo(info, wanted)) ??
    list.find(info => isSameAccount(info, wanted) && !before.some(seen => isSameInfo(seen, info))) ??
    wanted;
  const left = before
    .filter(info => !after.includes(info))
    .reduce((list, gone) => withoutInfo(list, asHeld(list, gone)), infoList);
  const added = after.filter(info => !before.includes(info));
  // An entry may be there already if the answer to an earlier attempt was lost: don't add it twice.
  return [...added.reduce(withoutInfo, left), ...added];
};

/** True if all details and accounts are equal. */
export const isSamePerson = (a: NewContact, b: NewContact): boolean =>
  DETAILS.every(name => isSameText(a[name], b[name])) &&
  a.infoList.length === b.infoList.length &&
  b.infoList.reduce<readonly ContactInfo[]>(withoutInfo, a.infoList).length === 0;

/** Applies the customer's changes, from `before` to `after`, to the contact as it is at the bank (`held`). */
export const changePerson = (
  held: ContactPerson,
  before: ContactPerson,
  after: ContactPerson,
): ContactPerson => {
  const detail = (name: (typeof DETAILS)[number]) =>
    (after[name] ?? '') === (before[name] ?? '') ? held[name] : after[name];
  return {
    id: held.id,
    firstName: detail('firstName'),
    lastName: detail('lastName'),
    mobileNumber: detail('mobileNumber'),
    email: detail('email'),
    infoList: withChanges(held.infoList, before.infoList, after.infoList),
  };
};

/**
 * The request that saves a contact; without an id it adds a new one. For an existing contact, empty details are sent
 * too: the bank takes a request with only a name and an id for a deletion.
 */
export const toSaveRequest = ({
  id,
  firstName = '',
  lastName,
  mobileNumber,
  email,
  infoList,
}: NewContact & {id?: string}): ContactSaveRequest => {
  const nothing = id ? '' : undefined;
  return {
    name: firstName,
    lastName: lastName || nothing,
    mobile: mobileNumber || nothing,
    email: email || nothing,
    contactId: id,
    contactInfos: infoList,
  };
};
