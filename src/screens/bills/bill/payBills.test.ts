import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {Services} from '../../../server/Services';
import {ServiceError} from '../../../server/ServiceError';
import {payBills} from './payBills';
import {outcomesOf} from './receipt/paidBills';

const bill = (payId: number, amount: number) => ({
  billId: 1,
  payId,
  amount,
  title: 'Water',
  type: 'WATER' as const,
  currency: 'IRR',
  isPaid: false,
});
const first: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};
const again: PaymentInfo = {...first, depositNumber: '2'};

const pay = async (payment: PaymentInfo, ...bills: ReturnType<typeof bill>[]) => {
  const paid = await payBills({bills, amount: 0, currency: 'IRR', isBatch: true}, payment, undefined);
  const outcomes = outcomesOf(paid).map(({payId, success, amount, type}) => [payId, success, amount, type]);
  return {from: paid.paymentSource?.value, outcomes};
};

test('a bill that a payment without an answer has paid is told as paid, once and from there', async () => {
  const refused = (payId: string) => ({
    billId: '1',
    payId,
    success: false,
    problem: 'isPaidBill',
    amount: 0,
    type: 'UNKNOWN',
  });
  const bank = jest.spyOn(Services, 'batchBillPayment');
  bank.mockRejectedValueOnce(new ServiceError({data: {error: {key: 'network_error'}}}, true));
  await expect(pay(first, bill(10, 100))).rejects.toThrow();
  bank.mockRejectedValueOnce(new ServiceError({data: {error: {key: 'server_busy_error'}}}));
  await expect(pay(first, bill(20, 200))).rejects.toThrow();
  bank.mockResolvedValueOnce({
    data: {billsPaymentInfo: [{...refused('10'), problem: 'invalidBill'}]},
  } as never);
  expect(await pay(again, bill(10, 100))).toMatchObject({outcomes: [[10, false, 100, 'WATER']]});

  bank.mockResolvedValue({data: {billsPaymentInfo: [refused('10'), refused('20')]}} as never);
  expect(await pay(again, bill(10, 100), bill(20, 200))).toEqual({
    from: '1',
    outcomes: [
      ['10', true, 100, 'WATER'],
      [20, false, 200, 'WATER'],
    ],
  });
  bank.mockResolvedValue({data: {billsPaymentInfo: [refused('10')]}} as never);
  expect(await pay(again, bill(10, 100))).toEqual({from: '2', outcomes: [[10, false, 100, 'WATER']]});
});

test('of two payments without an answer nobody knows which has paid, nor from where bills of both come', async () => {
  const lost = new ServiceError({data: {error: {key: 'network_error'}}}, true);
  const bank = jest.spyOn(Services, 'batchBillPayment').mockRejectedValue(lost);
  for (const payment of [first, again]) await expect(pay(payment, bill(30, 100))).rejects.toThrow();
  await expect(pay(first, bill(40, 100))).rejects.toThrow();
  const answer = (...billsPaymentInfo: object[]) =>
    bank.mockResolvedValue({data: {billsPaymentInfo}} as never);
  const paidBefore = {billId: '1', success: false, problem: 'isPaidBill'};
  answer({...paidBefore, payId: '30'});
  expect((await pay(again, bill(30, 100))).from).toBeUndefined();
  answer({...paidBefore, payId: '40'}, {billId: '1', payId: '50', success: true});
  expect((await pay(again, bill(40, 100), bill(50, 100))).from).toBeUndefined();
});
