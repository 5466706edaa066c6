import {expiryIn} from '../../cardExpiry';
import type {Customer} from '../../Customer';
import {cardNumber} from '../../numbers';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import {deposit, NARVAN, SEPIDAR} from '../products';
import {DEMO_CARDS, type DemoCustomer} from './DemoCustomer';

export const CURRENT = '0104-102-7004410-1';
export const RESERVE = '0104-201-7004410-2';

export const bamdadAccess: DemoCustomer = {
  username: 'bamdad',
  password: 'Bamdad@1234',
  about: 'a company with large amounts and cheques',
};
const password = hashSecret(bamdadAccess.password);
const pin = hashSecret(DEMO_CARDS.pin);

/** A company: it pays by cheque and transfer, and has the salaries of others to pay. */
export const bamdad = (): Customer => ({
  username: bamdadAccess.username,
  password,
  cif: '7004410',
  nationalCode: '14008234518',
  gender: 'LEGAL',
  mobileNumber: '989123304418',
  firstName: words('شرکت', 'Bamdad'),
  lastName: words('بامداد رایانه', 'Computing Co.'),
  lastLogin: Date.now() - 3 * 86_400_000,
  dailyLimit: 50_000_000_000,
  deposits: [
    deposit(CURRENT, NARVAN, words('حساب جاری حقوقی', 'Company current account'), {
      type: '102',
      groupType: 'JARI_ACCOUNT',
      openedWith: 18_000_000_000,
      ownerType: 'HOGHOOGHI',
      withdrawalMethods: ['CARD', 'CHEQUE'],
    }),
    deposit(RESERVE, SEPIDAR, words('سپرده کوتاه‌مدت حقوقی', 'Company short-term deposit'), {
      type: '201',
      groupType: 'SHORT_ACCOUNT',
      ownerType: 'HOGHOOGHI',
      withdrawalMethods: [],
      openedWith: 3_000_000_000,
      nickname: 'ذخیره مالیات',
    }),
  ],
  cards: [
    {
      pan: cardNumber(`${NARVAN.cardPrefix}104700441`),
      depositNumber: CURRENT,
      type: 'DEBIT',
      status: 'OK',
      expires: expiryIn(2, 8),
      cvv2: DEMO_CARDS.cvv2,
      pin,
    },
  ],
  savedCards: [],
});
