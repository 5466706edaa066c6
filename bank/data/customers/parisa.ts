import {expiryIn} from '../../cardExpiry';
import type {Customer} from '../../Customer';
import {words} from '../../words';
import type {Products} from '../products';

export const PARISAS_SAVINGS = '0104-310-9100369-1';

/** Somebody with a card who has never logged in. */
export const parisa = ({deposit, card}: Products): Customer => ({
  cif: '9100369',
  nationalCode: '0084512790',
  gender: 'FEMALE',
  mobileNumber: '989127306418',
  firstName: words('پریسا', 'Parisa'),
  lastName: words('نوری', 'Nouri'),
  dailyLimit: 1_000_000_000,
  deposits: [
    deposit(PARISAS_SAVINGS, words('قرض‌الحسنه پس‌انداز', 'Savings deposit'), {
      type: '310',
      groupType: 'PASANDAZ',
      openedWith: 64_000_000,
    }),
  ],
  cards: [card('104910036', PARISAS_SAVINGS, {expires: expiryIn(2, 9)})],
  savedCards: [],
});
