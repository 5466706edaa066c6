/*
 * Checks the receipt of a transfer in two ways: the whole shared text for one from a deposit to an
 * IBAN, and the values on the screen for one from a card. Both start from the same sample, of
 * which the second test replaces some fields.
 */
import {linesAt, receiptText} from '../../../components/receipt/receipt';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {GlobalStore} from '../../../store/GlobalStore';
import {transferReceipt} from './transferReceipt';

/**
 * The month counts from zero, so 11 is the December of the expected text.
 */
const info: TransferReceiptInfo = {
  transferType: 'depositToIbanAch',
  source: '0104-201-5820147-1',
  sourceType: 'DEPOSIT',
  destination: 'IR200170000000000123456789',
  destinationType: 'IBAN',
  destinationOwnerFullName: 'Ali Amini',
  amount: 1_500_000,
  currency: 'IRR',
  referenceNumber: '42',
  commissionInfo: {amount: 12_000, currency: 'IRR'},
  payId: '123',
  reason: {description: 'Rent'},
  date: new Date(2026, 11, 3, 7, 5).getTime(),
};

beforeEach(() =>
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'bankId', value: 'narvan'},
  ]),
);

test('the shared text of a transfer that the bank carries out later', () => {
  // The left-to-right marks are removed because they can't be seen in the expected text but would
  // make the comparison fail.
  expect(receiptText(transferReceipt(info)).replaceAll('\u200e', '')).toBe(`Bank Narvan
Fund transfer receipt

Transfer time: 3 December 2026 07:05
Amount 1,500,000 Rial
From Deposit: 0104-201-5820147-1
To IBAN: IR200170000000000123456789
Destination name: Ali Amini
Transfer type: ACH
Transfer reason: Rent
Payment ID: 123
The commission amount: 12,000 Rial
Reference number: 42
`);
});

test('of a card it shows only a part, and no line without a value', () => {
  const card = {transferType: 'cardToCard', sourceType: 'CARD', source: '1111222233334444'} as const;
  const receipt = transferReceipt({
    ...info,
    ...card,
    payId: '',
    reason: undefined,
    commissionInfo: undefined,
  });
  // The transfer type has no line either, as only types that start with 'depositToIban' get one.
  expect(linesAt('screen', receipt).map(({value}) => value)).toEqual([
    '1111-22**-****-4444',
    info.destination,
    'Ali Amini',
    '42',
  ]);
});
