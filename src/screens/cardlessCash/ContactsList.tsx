import {
  PhoneContactsScreen,
  type PhoneContactsScreenProps,
} from '../../components/contacts/PhoneContactsScreen';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContactsList': PhoneContactsScreenProps;
  }
}

/** Chooses who takes the cash, or has taken it. */
export class ContactsList extends PhoneContactsScreen {}
