import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import type {Products} from '../products';
import type {DemoCustomer} from './DemoCustomer';

export const MINAS_SAVINGS = '0104-310-9100258-1';

export const minaAccess: DemoCustomer = {
  username: 'mina',
  password: 'Mina@1234',
  about: 'logs in with a digital signature as well',
};
const password = hashSecret(minaAccess.password);

/** Somebody who signs what she does at the bank. */
export const mina = ({deposit, card}: Products): Customer => ({
  username: minaAccess.username,
  password,
  secondFactors: ['digitalSignature'],
  paymentFactors: [],
  signsFrom: 0,
  cif: '9100258',
  nationalCode: '0076543218',
  gender: 'FEMALE',
  mobileNumber: '989361840527',
  firstName: words('مینا', 'Mina'),
  lastName: words('صادقی', 'Sadeghi'),
  dailyLimit: 1_000_000_000,
  deposits: [
    deposit(MINAS_SAVINGS, words('قرض‌الحسنه پس‌انداز', 'Savings deposit'), {
      type: '310',
      groupType: 'PASANDAZ',
      openedWith: 90_000_000,
    }),
  ],
  cards: [card('104910025', MINAS_SAVINGS)],
  savedCards: [],
});
