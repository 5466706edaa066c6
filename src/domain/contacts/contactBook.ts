import type {Contact, ContactInfo, ContactInfoType, ContactSaveRequest} from '../../server/services/contacts';
import {listOf, oneOf, record, text, withDefault} from '../../util/readers';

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

const DETAILS = ['firstName', 'lastName', 'mobileNumber', 'email'] as const;

/** Somebody on their way into the contact book. */
export interface NewContact extends Pick<Contact, (typeof DETAILS)[number]> {
  infoList: ContactInfo[];
}

/** Somebody in the contact book, with all that is kept of them in the form in which it is saved. */
export interface ContactPerson extends NewContact {
  id: string;
}

const readAccounts = listOf(
  record<Pick<ContactItem, 'type' | 'value' | 'title' | 'local'>>(
    {type: oneOf('CARD', 'DEPOSIT', 'IBAN', 'LOAN'), value: text},
    {title: text, local: value => value},
  ),
);

/** What the bank has of another kind than agreed is left out: every list of destinations shows it. */
const toItems = ({id, infoList, ...names}: Contact): ContactItem[] => {
  const [firstName, lastName] = [text(names.firstName), text(names.lastName)];
  const fullName = `${firstName ?? ''} ${lastName ?? ''}`;
  return (readAccounts(infoList) ?? []).map(account => ({fullName, firstName, lastName, ...account, id}));
};

export const toGroups = (contacts: readonly Contact[]): ContactGroups => {
  const groups: ContactGroups = {};
  for (const item of contacts.flatMap(toItems)) (groups[item.type] ??= []).push(item);
  return groups;
};

/** An entry of a kind that isn't known stays: the bank would forget whatever isn't sent back. */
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

const isSameAccount = (a: ContactInfo, b: ContactInfo): boolean =>
  a.contactInfoType === b.contactInfoType && a.value === b.value;

export const isSameInfo = (a: ContactInfo, b: ContactInfo): boolean =>
  isSameAccount(a, b) && a.title === b.title;

/** Without the entry; one that has an equal beside it leaves that there. */
export const withoutInfo = (infoList: readonly ContactInfo[], gone: ContactInfo): ContactInfo[] => {
  const place = infoList.findIndex(info => isSameInfo(info, gone));
  return infoList.filter((_, index) => index !== place);
};

/** The list with what the customer has taken out of theirs and put into it. New entries stand at the end. */
const withChanges = (
  infoList: readonly ContactInfo[],
  before: readonly ContactInfo[],
  after: readonly ContactInfo[],
): ContactInfo[] => {
  /** The account may have been given another title elsewhere. */
  const asHeld = (list: readonly ContactInfo[], wanted: ContactInfo): ContactInfo =>
    list.find(info => isSameInfo(info, wanted)) ??
    list.find(info => isSameAccount(info, wanted) && !before.some(seen => isSameInfo(seen, info))) ??
    wanted;
  const left = before
    .filter(info => !after.includes(info))
    .reduce((list, gone) => withoutInfo(list, asHeld(list, gone)), infoList);
  const added = after.filter(info => !before.includes(info));
  // What was added without an answer, and is now added again, is there once.
  return [...added.reduce(withoutInfo, left), ...added];
};

/** Nothing that is kept of them tells one from the other. */
export const isSamePerson = (a: NewContact, b: NewContact): boolean =>
  DETAILS.every(name => (a[name] ?? '') === (b[name] ?? '')) &&
  a.infoList.length === b.infoList.length &&
  b.infoList.reduce<readonly ContactInfo[]>(withoutInfo, a.infoList).length === 0;

/** The person as the bank has them, with what the customer has changed of what they saw. */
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
 * What makes the bank keep the person like this; without an id, a new one. Nothing that is known is left out, even when
 * it is empty: a name and an id alone would delete them.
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
