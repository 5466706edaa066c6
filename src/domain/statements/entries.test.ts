/*
 * Checks how statement lines are read, titled and written as text. Expected strings are English
 * and name the bank, so they hold only with the store values set before each test.
 */
import type {StatementEntry} from '../../server/services/statements';
import {GlobalStore} from '../../store/GlobalStore';
import {amountOf, isWithdrawal, readEntries, titleOf, toSharedText} from './entries';

/**
 * The date is built in local time, with month 2 meaning March, so the shared text shows 09:07:04
 * in whatever time zone the tests run.
 */
const entry = (fields: Partial<StatementEntry>): StatementEntry => ({
  id: 1,
  date: new Date(2026, 2, 5, 9, 7, 4).getTime(),
  amount: 1250,
  description: 'Corner shop',
  ...fields,
});

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  GlobalStore.set({key: 'bankId', value: 'narvan'});
});

test('what is wrong with one line takes neither the line nor another with it', () => {
  const sound = entry({amount: '-0.50', note: 'Bread'});
  // A value of the wrong kind costs only its own field: the note and currency become undefined,
  // the description an empty string.
  const odd = {...sound, note: {}, currency: ['IRR'], description: null};
  // 'line' is no record and drops out, so four inputs give three entries. `toEqual` ignores
  // undefined fields, hence no currency in the last one.
  expect(readEntries([{...sound, amount: {}}, sound, 'line', odd])).toEqual([
    {...sound, amount: undefined},
    sound,
    {...sound, note: undefined, description: ''},
  ]);
});

test.each<[Partial<StatementEntry>, boolean, string, string]>([
  [{amount: -1250, currency: 'IRR'}, true, 'Withdrawal', '1,250 Rial'],
  [{amount: '-0.50', currency: 'EUR'}, true, 'Withdrawal', '0.50 Euro'],
  [{amount: 0, currency: 'IRR'}, false, 'Deposit', '0 Rial'],
  [{amount: '1250'}, false, 'Deposit', '1,250'],
  [{transactionDescription: 'Salary'}, false, 'Salary', '1,250'],
  [{amount: undefined, currency: 'IRR'}, false, 'Corner shop', '-'],
])('%j', (fields, isOut, title, amount) => {
  expect([isWithdrawal(entry(fields)), titleOf(entry(fields)), amountOf(entry(fields))]).toEqual([
    isOut,
    title,
    amount,
  ]);
});

test('the shared text says which way the money went', () => {
  const purchase = entry({amount: '-0.50', currency: 'EUR', transactionDescription: 'Purchase'});
  // The minus sign stays here, unlike in `amountOf`, which turns '-0.50' into '0.50 Euro'.
  expect(toSharedText(purchase, '0104-1').split('\n')).toEqual([
    'Bank Narvan',
    'Transaction details',
    '',
    '0104-1',
    'Withdrawal',
    'Purchase',
    '\u200E-0.50 Euro',
    'Thursday 5 March 2026 - 09:07:04',
    'Corner shop',
  ]);
});
