import {
  PhoneContactsScreen,
  type PhoneContactsScreenProps,
} from '../../components/contacts/PhoneContactsScreen';
import {digitsToDial} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContactsList': PhoneContactsScreenProps;
  }
}

/** Chooses who takes the cash, or has taken it. */
export class ContactsList extends PhoneContactsScreen {}

/** How a form opens it: the number comes as the form's own field takes it. */
export const contactsFor = (take: (mobileNumber: string) => void) => ({
  title: i18n('topUp.contactsList'),
  isModal: true,
  passProps: {
    getPhoneNumberFromContactsModal: (phoneNumber: string) => take(digitsToDial(phoneNumber)),
    validTypeList: ['mobile'],
  },
});
