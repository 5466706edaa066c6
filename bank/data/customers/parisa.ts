import {expiryIn} from '../../cardExpiry';
import type {Customer} from '../../Customer';
import {cardNumber} from '../../numbers';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import {deposit, NARVAN, SEPIDAR} from '../products';
import {DEMO_CARDS} from './DemoCustomer';

const SAVINGS = '0104-310-9100369-1';
const pin = hashSecret(DEMO_CARDS.pin);

/** Somebody with a card of each bank, who has never logged in. */
export const parisa = (): Customer => ({
  cif: '9100369',
  nationalCode: '0084512790',
  gender: 'FEMALE',
  mobileNumber: '989127306418',
  firstName: words('پریسا', 'Parisa'),
  lastName: words('نوری', 'Nouri'),
  dailyLimit: 1_000_000_000,
  deposits: [
    deposit(SAVINGS, NARVAN, words('قرض‌الحسنه پس‌انداز', 'Savings deposit'), {
      type: '310',
      groupType: 'PASANDAZ',
      openedWith: 64_000_000,
    }),
  ],
  cards: [NARVAN, SEPIDAR].map(({cardPrefix}) => ({
    pan: cardNumber(`${cardPrefix}104910036`),
    depositNumber: SAVINGS,
    type: 'DEBIT',
    status: 'OK',
    expires: expiryIn(2, 9),
    cvv2: DEMO_CARDS.cvv2,
    pin,
  })),
  savedCards: [],
});
