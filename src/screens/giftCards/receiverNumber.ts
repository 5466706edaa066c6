import {digitsToDial} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';

export type TakeNumber = (phoneNumber: string) => void;

/** How a screen has the customer choose somebody from the phone's contacts: `navigateTo(…, contactsFor(take))`. */
export const contactsFor = (take: TakeNumber) => ({
  title: i18n('general.contactsList'),
  isModal: true,
  passProps: {
    validTypeList: ['mobile'],
    getPhoneNumberFromContactsModal: (phoneNumber: string) => take(digitsToDial(phoneNumber)),
  },
});

export const findNumberFault = (mobileNumber: string): string | undefined =>
  /^\d{11}$/.test(mobileNumber) ? undefined : i18n('giftCard.mobileNumberInvalid');
