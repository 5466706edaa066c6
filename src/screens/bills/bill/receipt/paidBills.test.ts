import type {BillPaymentResult} from '../../../../server/services/bills';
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

const amounts = (batchBillPaymentResultDTOs: BillPaymentResult[]) => {
  const paid: PaidBills = {
    batchBillPaymentResultDTOs,
    requestBills: [bill(10, 100), bill(20, 200)],
    payDate: 0,
    currency: 'IRR',
    paymentSource: {type: 'CARD', value: '1'},
  };
  return outcomesOf(paid).map(({amount}) => amount);
};

test('a bill that was not paid has the amount that was asked for it, not that of its neighbour', () => {
  expect(
    amounts([
      {billId: '1', payId: '20', success: false, amount: 0},
      {billId: '1', payId: '10', success: true, amount: 90},
      {billId: '1', payId: '10', success: true},
      {billId: '2', payId: '10', success: false, amount: 7},
    ]),
  ).toEqual([200, 90, 100, 7]);
});
