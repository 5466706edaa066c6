/*
 * Checks how the bank's results are matched with the bills that were ordered, and what sum the
 * batch receipt then dares to name. Each case goes through paidWith, which puts the given results
 * beside the same two ordered bills. Both have the billId 1, so only the payId can tell them
 * apart.
 */
import type {BillPaymentResult} from '../../../../server/services/bills';
import {batchReceipt} from './billReceipt';
import {outcomesOf, type PaidBills} from './paidBills';

const bill = (payId: number, amount: number) => ({
  billId: 1,
  payId,
  amount,
  title: 'Water',
  type: 'WATER' as const,
  currency: 'IRR',
  isPaid: false,
});

/**
 * The order asks 100 for payId 10 and 200 for payId 20; an amount of 100 or 200 in an expected
 * outcome comes from here.
 */
const paidWith = (...batchBillPaymentResultDTOs: BillPaymentResult[]): PaidBills => ({
  batchBillPaymentResultDTOs,
  requestBills: [bill(10, 100), bill(20, 200)],
  payDate: 0,
  currency: 'IRR',
  paymentSource: {type: 'CARD', value: '1'},
});

const outcomes = (...results: BillPaymentResult[]) =>
  outcomesOf(paidWith(...results)).map(({payId, success, amount}) => [payId, success, amount]);

// Ids of the order are numbers and those of the bank are strings, so the type of an expected payId
// shows whose value won: a failed bill takes the order's (20), a paid one keeps the bank's ('10').
test.each<[string, BillPaymentResult[], unknown[]]>([
  [
    'one that was not paid has the amount that was asked for it, not that of its neighbour',
    [
      {billId: '1', payId: '20', success: false, amount: 0},
      {billId: '1', payId: '10', success: true, amount: 90},
      {billId: '1', payId: '10', success: true},
      {billId: '2', payId: '10', success: false, amount: 7},
    ],
    [
      [20, false, 200],
      ['10', true, 90],
      ['10', true, 100],
      ['10', false, 7],
    ],
  ],
  [
    'of one that the bank doesn’t name, it isn’t known',
    [{billId: '1', payId: '20', success: true}],
    [
      ['20', true, 200],
      [10, undefined, 100],
    ],
  ],
  [
    'without the number that tells them apart, each is as the bank says',
    [
      {billId: '1', success: true, amount: 90},
      {billId: '1', success: false},
    ],
    [
      [undefined, true, 90],
      [undefined, false, undefined],
    ],
  ],
  [
    'without anything that tells them apart, each is one of them when all have ended alike',
    [
      {billId: '1', success: true},
      {billId: '1', success: true},
    ],
    [
      [10, true, 100],
      [20, true, 200],
    ],
  ],
])('of the bills that were sent, %s', (_what, results, expected) => {
  expect(outcomes(...results)).toEqual(expected);
});

test('bills whose outcome the bank leaves out have no sum: nobody reads that nothing was paid', () => {
  // This result fits both bills and says nothing of success, so the outcome stays unknown and no
  // amount is given. In the next line one success of 100 is enough for a sum, though the bill with
  // payId 20 isn't named.
  expect(batchReceipt(paidWith({billId: '1'})).amount).toBeUndefined();
  expect(batchReceipt(paidWith({billId: '1', payId: '10', success: true})).amount).toContain('100');
});
