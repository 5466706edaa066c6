import {expiryIn} from '../../cardExpiry';
import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import {chequeBook} from '../chequeBooks';
import {creditDossier} from '../creditDossiers';
import {giftCardsInEachState} from '../giftCards';
import {loan} from '../loans';
import {outsiders} from '../outsiders';
import type {Products} from '../products';
import {transferredCheques} from '../transferredCheques';
import type {DemoCustomer} from './DemoCustomer';
import {PARISAS_SAVINGS} from './parisa';

export const SALARY = '0104-201-5820147-1';
export const SAVINGS = '0104-310-5820147-2';
export const TRAVEL = '0104-601-5820147-1';
const LONG_TERM = '0104-415-5820147-3';
const CLOSED = '0087-201-3310952-1';

export const saraAccess: DemoCustomer = {
  username: 'sara',
  password: 'Sara@1234',
  about: 'cards, deposits in rials and euros, and four years of movements',
};
const password = hashSecret(saraAccess.password);

/** Somebody who has banked here for years. */
export const sara = ({deposit, card}: Products): Customer => ({
  username: saraAccess.username,
  password,
  cif: '5820147',
  nationalCode: '0069514232',
  gender: 'FEMALE',
  mobileNumber: '989121530274',
  firstName: words('سارا', 'Sara'),
  lastName: words('محمدی', 'Mohammadi'),
  lastLogin: Date.now() - 20 * 3_600_000,
  dailyLimit: 2_000_000_000,
  deposits: [
    deposit(SALARY, words('سپرده کوتاه‌مدت عادی', 'Short-term deposit'), {
      type: '201',
      groupType: 'SHORT_ACCOUNT',
      openedWith: 350_000_000,
      withdrawalMethods: ['CARD', 'CHEQUE'],
      nickname: 'حقوق',
    }),
    deposit(SAVINGS, words('قرض‌الحسنه پس‌انداز', 'Savings deposit'), {
      type: '310',
      groupType: 'PASANDAZ',
      openedWith: 120_000_000,
    }),
    deposit(TRAVEL, words('سپرده ارزی یورو', 'Euro deposit'), {
      type: '601',
      groupType: 'OTHERS',
      currency: 'EUR',
      openedWith: 180_000,
      withdrawalMethods: [],
    }),
    deposit(LONG_TERM, words('سپرده بلندمدت یک‌ساله', 'One-year deposit'), {
      type: '415',
      groupType: 'LONG_ACCOUNT',
      openedWith: 2_500_000_000,
      withdrawalMethods: [],
      canBeSource: false,
    }),
    deposit(CLOSED, words('سپرده کوتاه‌مدت عادی', 'Short-term deposit'), {
      type: '201',
      groupType: 'SHORT_ACCOUNT',
      status: 'CLOSE',
      openedWith: 0,
      withdrawalMethods: [],
      canBeSource: false,
      canBeDestination: false,
    }),
  ],
  cards: [
    card('104582014', SALARY, {nickname: 'کارت خرید'}),
    card('104582015', SALARY, {
      type: 'CREDIT',
      expires: expiryIn(1, 11),
      renewals: {until: expiryIn(4, 11), count: 1},
    }),
    card('104582017', SAVINGS),
    card('104582016', SAVINGS, {type: 'BONUS'}),
    card('087331095', SALARY, {status: 'HOT', expires: expiryIn(0, 2)}),
  ],
  savedCards: [
    {id: 1, pan: outsiders.reza.card.pan, ownerName: 'رضا محمدی', nickName: 'بابا'},
    {id: 2, pan: outsiders.negar.card.pan, ownerName: 'نگار احمدی', nickName: ''},
    {id: 3, pan: outsiders.bookshop.card.pan, ownerName: 'فروشگاه کتاب مهتاب', nickName: 'کتاب‌فروشی'},
  ],
  contacts: [
    {
      id: '1',
      firstName: 'رضا',
      lastName: 'محمدی',
      mobileNumber: '09121530200',
      infoList: [
        {title: 'کارت بابا', type: 'CARD', value: outsiders.reza.card.pan},
        {title: 'شبای بابا', type: 'IBAN', value: outsiders.reza.iban},
      ],
    },
    {
      id: '2',
      firstName: 'پریسا',
      lastName: 'نوری',
      mobileNumber: '09127306418',
      infoList: [{title: 'پس‌انداز', type: 'DEPOSIT', value: PARISAS_SAVINGS}],
    },
    {
      id: '3',
      firstName: 'Ali',
      lastName: 'Amini',
      email: 'ali.amini@example.com',
      infoList: [{title: 'Rent', type: 'IBAN', value: outsiders.ali.iban}],
    },
  ],
  chequeBooks: [chequeBook(SALARY, 58_201_001, [10, 0], 20)],
  transferredCheques: transferredCheques(SALARY, 310_476, 4),
  loans: [
    loan('10430058201471', 'GHARZOLHASANE', [3_000_000_000, 120], [26, 24], {
      automaticPaymentDepositNumber: SALARY,
    }),
    loan('10430058201472', 'MORABE', [800_000_000, 24], [9, 9]),
    loan('10430058201473', 'JOALE', [500_000_000, 12], [30, 12], {status: 'FREE', payable: false}),
  ],
  creditDossiers: [
    creditDossier('5820147001', card('104582015', SALARY).pan, 300_000_000, {
      automaticPaymentDepositNumber: SALARY,
    }),
  ],
  giftCards: giftCardsInEachState([1, 2, 3, 4].map(place => card(`75820147${place}`, SALARY).pan)),
  favouriteMenus: [
    {
      name: 'AccountInfoScreenDeposit',
      icon: 'deposit',
      color: 'darkGreen',
      title: words('حساب‌های من', 'My money'),
    },
    {name: 'TransferAmountScreen', icon: 'transfer', color: 'blue', title: words('انتقال وجه', 'Transfer')},
  ],
});
