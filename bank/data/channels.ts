import {words} from '../words';

export const MOBILE_BANK = 'MOBILE_SERVICES_GPRS';

/** The ways to the bank that somebody with a card can sign up for. */
export const channels = [
  {name: MOBILE_BANK, title: words('همراه‌بانک', 'Mobile bank')},
  {name: 'INTERNET_BANK', title: words('اینترنت‌بانک', 'Internet bank')},
  {name: 'TELEPHONE_SERVICES', title: words('تلفن‌بانک', 'Telephone bank')},
];
