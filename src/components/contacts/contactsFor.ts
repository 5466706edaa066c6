import {digitsToDial} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';

/** Lets the customer choose somebody among the phone's contacts, and gives their number as a form takes it. */
export type AskContacts = (take: (mobileNumber: string) => void) => void;

/** How a screen does so: `navigateTo('…ContactsList', contactsFor('topUp.contactsList', take))`. */
export const contactsFor = (title: TextKey, take: (mobileNumber: string) => void) => ({
  title: i18n(title),
  isModal: true,
  passProps: {
    getPhoneNumberFromContactsModal: (phoneNumber: string) => take(digitsToDial(phoneNumber)),
    validTypeList: ['mobile'],
  },
});
