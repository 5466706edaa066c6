import {digitsToDial} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {ValidTypeList} from '../../store/constants/inputs';

/** Opens the phone's contacts, and calls `take` with the chosen number as a form's field needs it. */
export type AskContacts = (take: (mobileNumber: string) => void) => void;

/**
 * The options with which a screen opens its contacts: `navigateTo('…ContactsList', contactsFor('topUp.contactsList',
 * take))`.
 */
export const contactsFor = (title: TextKey, take: (mobileNumber: string) => void) => ({
  title: i18n(title),
  isModal: true,
  passProps: {
    getPhoneNumberFromContactsModal: (phoneNumber: string) => take(digitsToDial(phoneNumber)),
    validTypeList: Object.values(ValidTypeList),
  },
});
