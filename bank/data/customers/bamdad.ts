import {expiryIn} from '../../cardExpiry';
import type {Customer} from '../../Customer';
import {DAY} from '../../days';
import {OtpToken} from '../../OtpToken';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import {chequeBook} from '../chequeBooks';
import {creditDossier} from '../creditDossiers';
import {loansInEachState} from '../loans';
import type {Products} from '../products';
import {transferredCheques} from '../transferredCheques';
import type {DemoCustomer} from './DemoCustomer';

export const CURRENT = '0104-102-7004410-1';
export const RESERVE = '0104-201-7004410-2';

export const bamdadAccess: DemoCustomer = {
  username: 'bamdad',
  password: 'Bamdad@1234',
  about: 'a company with large amounts and cheques',
};
const password = hashSecret(bamdadAccess.password);

/** A company: it pays by cheque and transfer, and has the salaries of others to pay. */
export const bamdad = ({deposit, card}: Products): Customer => ({
  username: bamdadAccess.username,
  password,
  cif: '7004410',
  nationalCode: '14008234518',
  gender: 'LEGAL',
  paymentFactors: ['otpCounter', 'otpChallenge'],
  token: new OtpToken(),
  mobileNumber: '989123304418',
  firstName: words('شرکت', 'Bamdad'),
  lastName: words('بامداد رایانه', 'Computing Co.'),
  lastLogin: Date.now() - 3 * DAY,
  dailyLimit: 50_000_000_000,
  deposits: [
    deposit(CURRENT, words('حساب جاری حقوقی', 'Company current account'), {
      type: '102',
      groupType: 'JARI_ACCOUNT',
      openedWith: 18_000_000_000,
      ownerType: 'HOGHOOGHI',
      withdrawalMethods: ['CARD', 'CHEQUE'],
      payIdStatus: 'OPTIONAL',
    }),
    deposit(RESERVE, words('سپرده کوتاه‌مدت حقوقی', 'Company short-term deposit'), {
      type: '201',
      groupType: 'SHORT_ACCOUNT',
      ownerType: 'HOGHOOGHI',
      withdrawalMethods: [],
      payIdStatus: 'REQUIRED',
      openedWith: 3_000_000_000,
      nickname: 'ذخیره مالیات',
    }),
  ],
  cards: [card('104700441', CURRENT, {expires: expiryIn(2, 8)})],
  savedCards: [],
  chequeBooks: [
    chequeBook(CURRENT, 77_412_001, [25, 25], 400),
    chequeBook(CURRENT, 77_498_001, [50, 17], 110),
    chequeBook(CURRENT, 77_530_001, [10, 0], 6),
  ],
  transferredCheques: transferredCheques(CURRENT, 884_512, 24),
  loans: [...loansInEachState('1043007004410'), ...loansInEachState('1043007004411')],
  creditDossiers: [
    creditDossier('7004410001', card('104700441', CURRENT).pan, 5_000_000_000),
    creditDossier('7004410002', card('104700442', CURRENT).pan, 2_000_000_000, {
      automaticPaymentDepositNumber: RESERVE,
      cycleLength: 'THREE_MONTHLY',
    }),
    creditDossier('7004410003', card('104700443', CURRENT).pan, 900_000_000, {status: 'CLOSED'}),
  ],
});
