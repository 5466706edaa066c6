import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import {chequeBook} from '../chequeBooks';
import type {Products} from '../products';
import type {DemoCustomer} from './DemoCustomer';

const DEPOSIT = '0104-201-9100147-1';

export const navidAccess: DemoCustomer = {
  username: 'navid',
  password: 'Navid@1234',
  about: 'logs in with a code by SMS as well',
};
const password = hashSecret(navidAccess.password);

/** Somebody careful, who needs a code by SMS for each login and payment. */
export const navid = ({deposit, card}: Products): Customer => ({
  username: navidAccess.username,
  password,
  secondFactors: ['ticket'],
  paymentFactors: ['ticket'],
  cif: '9100147',
  nationalCode: '0012345679',
  gender: 'MALE',
  mobileNumber: '989191240753',
  firstName: words('نوید', 'Navid'),
  lastName: words('رستمی', 'Rostami'),
  dailyLimit: 1_000_000_000,
  deposits: [
    deposit(DEPOSIT, words('سپرده کوتاه‌مدت عادی', 'Short-term deposit'), {
      type: '201',
      groupType: 'SHORT_ACCOUNT',
      openedWith: 75_000_000,
      withdrawalMethods: ['CARD', 'CHEQUE'],
    }),
  ],
  cards: [card('104910014', DEPOSIT)],
  savedCards: [],
  chequeBooks: [chequeBook(DEPOSIT, 91_001_001, [10, 0], 35)],
});
