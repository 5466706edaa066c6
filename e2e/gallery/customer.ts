/*
 * Holds the sample cards and deposits, and puts them into the global store together with the
 * login. Cards point to deposits by deposit number, and the third card even takes its balance from
 * there, so these numbers must stay in step between the two lists.
 */
import type {CardItem} from '../../src/domain/accounts/CardItem';
import type {DepositItem} from '../../src/domain/accounts/DepositItem';
import {GLOBAL_STORE_KEYS as KEYS} from '../../src/store/constants/globalStoreKeys';
import {GlobalStore} from '../../src/store/GlobalStore';

/**
 * Shared by the second and third card. The first goes without it, and so has no status, balance or
 * customer number of its own.
 */
const OWN = {cif: '7', status: 'OK', ownerName: 'سارا کریمی', balanceCurrency: 'IRR'} as const;

export const CARDS: CardItem[] = [
  {
    id: 1,
    pan: '6037991122334455',
    ownerName: 'Reza Ahmadi',
    nickname: 'Rent',
    expireYear: '08',
    expireMonth: '11',
  },
  {
    ...OWN,
    id: 2,
    pan: '9097010000001005',
    type: 'CREDIT',
    expireYear: '07',
    expireMonth: '03',
    balance: 98_000_000,
    depositNumber: '1001-20-300400-2',
  },
  {
    ...OWN,
    id: 3,
    pan: '9097010000001013',
    nickname: 'خرید روزانه',
    type: 'DEBIT',
    expireYear: '06',
    expireMonth: '12',
    // A getter, because `DEPOSITS` is declared further down and reading it while this list is
    // built would throw. Later it finds the second deposit and gives 1_234_567_890; without a
    // match it gives undefined. Spreading the card copies the value of that moment, not the
    // getter.
    get balance() {
      return DEPOSITS.find(({depositNumber}) => depositNumber === this.depositNumber)?.balance;
    },
    depositNumber: '1001-20-300400-1',
    revivalExpireYear: '09',
    revivalExpireMonth: '12',
    revivalExpireDateCount: 1,
  },
];

const DEPOSIT = {
  type: 'x',
  canBeSource: true,
  canBeDestination: true,
  currency: 'IRR',
  balanceCurrency: 'IRR',
} as const;

/**
 * The first deposit has a negative balance and lacks an IBAN, nickname, colour and branch. In the
 * second the sums agree: 1_234_567_890 plus 10_000_000 blocked makes the total of 1_244_567_890.
 */
export const DEPOSITS: DepositItem[] = [
  {
    ...DEPOSIT,
    depositNumber: '1001-20-300400-2',
    groupType: 'SPECIAL_LONG_ACCOUNT',
    status: 'BLOCK',
    title: 'سپرده بلندمدت ویژه یک‌ساله با سود ماهانه',
    balance: -1_250_000,
    total: 0,
  },
  {
    ...DEPOSIT,
    depositNumber: '1001-20-300400-1',
    ibanNumber: 'IR620540102680020817909002',
    nickname: 'خرید روزانه',
    groupType: 'SHORT_ACCOUNT',
    color: '#1291c4',
    status: 'OPEN',
    title: 'کوتاه‌مدت عادی',
    balance: 1_234_567_890,
    total: 1_244_567_890,
    blockedAmount: 10_000_000,
    branch: {name: 'مرکزی', code: '1001'},
  },
];

/** Fills the store as if a customer with these cards and deposits had logged in. */
export const logIn = () =>
  GlobalStore.multiSet([
    {key: KEYS.LOGIN_PARAMS, value: {cif: '7'}},
    {key: KEYS.USER_CARDS, value: {data: CARDS, initialized: true}},
    {key: KEYS.DEPOSIT_LIST, value: {data: DEPOSITS, initialized: true}},
  ]);
