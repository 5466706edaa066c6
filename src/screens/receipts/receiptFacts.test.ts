/*
 * Checks the path from the bank's raw answer through the readers and toReceipt to the text that is
 * shared. The tests start from raw objects, so a change in the readers' defaults shows up here as
 * well.
 */
import {linesAt, receiptText} from '../../components/receipt/receipt';
import type {ReceiptDestination, ReceiptSummary} from '../../server/services/receipts';
import {GlobalStore} from '../../store/GlobalStore';
import {toReceipt} from './receiptFacts';
import {readDestinations, readReceipts} from './readReceipts';

/**
 * Holds awkward input on purpose: a date of null, a null parameter, an amount sent as a number,
 * and a group without a name of its own. AMOUNT is followed by its currency, COMMISSION_AMOUNT is
 * not.
 */
const summary = {
  receiptId: 7,
  operationDate: null,
  serviceId: 1006,
  serviceTitle: 'Transfer',
  totalAmount: 3000,
  currency: 'IRR',
  source: '6037991122334455',
  sourceType: 'CARD',
  params: [
    null,
    {name: 'AMOUNT', value: 1000},
    {name: 'CURRENCY', value: 'USD'},
    {params: [{name: 'CHEQUE_NUMBER', value: '12'}]},
    {name: 'COMMISSION_AMOUNT', value: '5000'},
    {name: 'DATE', value: '1405/10/02'},
  ],
};
const payee = {destination: '0104-1', type: 'DEPOSIT', amount: 1000, operationStatus: 'SUCCESSFUL'};

/**
 * Puts an unreadable entry before the good one, so each use also checks that the lists skip it.
 * The argument overrides fields of the payee.
 */
const read = (changed: object = {}): [ReceiptSummary, ReceiptDestination] => {
  const [receipt] = readReceipts([null, summary]) ?? [];
  const [to] = readDestinations(['nonsense', {...payee, ...changed}]) ?? [];
  return [receipt!, to!];
};

/**
 * Left-to-right marks are invisible, so they are taken out to keep the expected texts readable.
 */
const textFor = (...parts: Parameters<typeof toReceipt>): string =>
  receiptText(toReceipt(...parts)).replaceAll('\u200e', '');

// The expected texts are English, so the language must be set before the labels are looked up.
beforeEach(() => GlobalStore.set({key: 'currentLocale', value: 'en_us'}));

// The amount takes USD from the parameter after it, while the commission has none after it and
// falls back to Rial. The date 1405/10/02 can't be read as a moment and stays as sent.
test('the shared text tells the operation, its amounts last, and never a date that the bank has not told', () => {
  expect(textFor(read()[0])).toBe(
    [
      'Transfer receipt',
      'Date: -',
      'Total amount: 3,000 Rial',
      'From Card: 6037-99**-****-4455',
      'Cheque number: 12',
      'Date: 1405/10/02',
      'Amount: 1,000 USD',
      'Commission amount: 5,000 Rial',
      '',
    ].join('\n'),
  );
});

test('a receipt is listed though the bank has sent nothing by which it finds it again', () =>
  expect(readReceipts([{...summary, receiptId: undefined}])).toMatchObject([{serviceTitle: 'Transfer'}]));

test('without a total, the sum that went well is what the receipt is about', () => {
  const [receipt] = read();
  const {amount, lines} = toReceipt({...receipt, totalAmount: -1, totalSuccessfulAmount: 2000});
  expect(amount).toBe('Total of successful payments: 2,000 Rial');
  expect(linesAt('text', {lines}).map(({label}) => label)).not.toContain('Total amount');
});

// The payee has no currency, so the receipt's USD is used. TAX has no currency parameter of its
// own and takes the receipt's too.
test('a tax and what a payee got are in the currency of the operation', () => {
  const [receipt, to] = read();
  const text = textFor({...receipt, currency: 'USD', params: [{name: 'TAX', value: '7'}]}, to);
  expect(text).toContain('Tax: 7 USD');
  expect(text).toContain('Amount: 1,000 USD');
});

// The amount field keeps the total even here; it is the text that must not contain it.
test('one payee of several isn’t told that the total has reached them', () => {
  const text = textFor(...read(), false);
  expect(text).toContain('To Deposit: 0104-1');
  expect(text).not.toContain('3,000');
  expect(toReceipt(...read(), false)).toMatchObject({outcome: '', amount: 'Total: 3,000 Rial'});
});

// The unknown state passes the reader and gets its fallback in toReceipt, whereas undefined is
// already replaced by the reader.
test.each([
  ['SUCCESSFUL', 'done', 'Successful'],
  ['FAILED', 'failed', 'Failed'],
  ['IN_PROGRESS', 'submitted', 'In progress'],
  ['SOMETHING_NEW', 'submitted', 'In progress'],
  [undefined, 'submitted', 'In progress'],
])('what the bank calls %p is %s', (operationStatus, status, outcome) =>
  expect(toReceipt(...read({operationStatus}))).toMatchObject({status, outcome}),
);
