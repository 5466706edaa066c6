/*
 * Turns payments into receipts with `loanReceipt` and compares the text to be shared, whose
 * wording depends on the locale and bank stored before each test.
 */
import {receiptText} from '../../../components/receipt/receipt';
import {GlobalStore} from '../../../store/GlobalStore';
import type {LoanReceiptInfo} from './loanPayment';
import {loanReceipt} from './loanReceipt';

/**
 * Months count from 0, so 11 is December; the hour is local time.
 */
const paid = {
  amount: '1500000',
  currency: 'IRR',
  referenceNumber: '42',
  payId: '123',
  date: new Date(2026, 11, 3, 7, 5).getTime(),
};
const HEAD = `Bank Narvan
Loan payment receipt

Payment time: 3 December 2026 07:05
Amount 1,500,000 Rial
`;

beforeEach(() =>
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'bankId', value: 'narvan'},
  ]),
);

// Masking replaces the seventh to twelfth characters, dashes included: "0104-201-5820147-1"
// becomes "0104-2******0147-1". The commission and the reference number are given but not
// expected, because their lines leave out the text.
test.each<[string, LoanReceiptInfo, string]>([
  [
    'by card',
    {...paid, loanTransferType: 'cardToLoanNumber', source: '1111222233334444', destination: '1043'},
    'To Loan: 1043\nFrom Card: 111122******4444\nPayment ID: 123\n',
  ],
  [
    'to an IBAN',
    {
      ...paid,
      loanTransferType: 'depositToIban',
      source: '0104-201-5820147-1',
      destination: 'IR200170000000000123456789',
      destinationOwnerFullName: 'Ali Amini',
      commissionInfo: {amount: 12_000, currency: 'IRR'},
    },
    'Destination name: Ali Amini\nTo IBAN: IR2001******00000123456789\nFrom Deposit: 0104-2******0147-1\nPayment ID: 123\n',
  ],
])('the shared text of a payment %s says first to whom it went', (_how, info, facts) => {
  expect(receiptText(loanReceipt(info)).replaceAll('\u200e', '')).toBe(HEAD + facts);
});

test('a payment of which the bank tells only the day has no hour', () => {
  // `as const` keeps the literal type; a plain string wouldn't fit `LoanReceiptInfo`.
  const info = {
    ...paid,
    date: '2026-12-03',
    loanTransferType: 'cardToLoanNumber' as const,
    source: '1111222233334444',
    destination: '1043',
  };
  // The line break belongs to the check: without it, a date followed by an hour would match too.
  expect(receiptText(loanReceipt(info))).toContain('Payment time: 3 December 2026\n');
});
