import {changeWithResult, readByPost} from '../operation';

export type ContactInfoType = 'CARD' | 'DEPOSIT' | 'IBAN' | 'LOAN';

/** A person in the customer's contact book at the bank. */
export interface Contact {
  id: number | string;
  firstName?: string;
  lastName?: string;
  mobileNumber?: string;
  email?: string;
  infoList?: {title: string; type: ContactInfoType; value: string; local?: unknown}[];
}

export const getContacts = readByPost<
  {length: number | string},
  {contacts: Contact[]; totalRecordCount: number}
>('contact/list', ({length}) => ({length: Number.parseInt(String(length), 10)}), {ifEmpty: {}});

/** A card, deposit, IBAN or loan of a contact. */
export interface ContactInfo {
  contactInfoType: ContactInfoType;
  title: string;
  value: string;
}

/**
 * Without `contactId` a new contact. With it the contact is changed to what is sent, and keeps only the
 * `contactInfos` given; `name` and `contactId` alone delete it.
 */
export interface ContactSaveRequest {
  name: string;
  lastName?: string;
  mobile?: string;
  email?: string;
  contactId?: string;
  contactInfos?: ContactInfo[];
}

/** The answer names the saved contact, and none after a deletion. */
export const saveAndDeleteContact = changeWithResult<
  ContactSaveRequest,
  {SaveAndDeleteContact: {contactId?: string}}
>('contact/save', request => request, {ifEmpty: {}});
