import {linesAt} from '../../../components/receipt/receipt';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {isReceiptUnread} from '../../../domain/payment/unreadReceipt';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {GlobalStore} from '../../../store/GlobalStore';
import {payBills} from './payBills';
import {batchReceipt} from './receipt/billReceipt';

const bill = (payId: number, amount: number) => ({
  billId: 1,
  payId,
  amount,
  title: 'Water',
  type: 'WATER' as const,
  currency: 'IRR',
  isPaid: false,
});
const payment: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};

const paid = {success: true};
const paidBefore = {success: false, problem: 'isPaidBill'};
const refused = {success: false, problem: 'insufficient_funds'};

test.each([
  ['all are paid', false, [paid, paid], {needsNoRepeat: true, source: '1', hasDate: true, total: 300}],
  [
    'one is paid, and one was before',
    false,
    [paid, paidBefore],
    {needsNoRepeat: true, source: '1', hasDate: true, total: 100},
  ],
  ['one is refused', false, [paid, refused], {needsNoRepeat: false, source: '1', hasDate: true, total: 100}],
  [
    'the bank says nothing of one',
    false,
    [paid],
    {needsNoRepeat: false, source: '1', hasDate: true, total: 100},
  ],
  ['somebody has paid before', false, [paidBefore, paidBefore], {needsNoRepeat: false, hasDate: false}],
  [
    'an earlier attempt has paid',
    true,
    [paidBefore, paidBefore],
    {needsNoRepeat: true, hasDate: false, total: 300},
  ],
])('of two bills, when %s, the receipt claims no more than that', async (_, mayBePaid, results, expected) => {
  GlobalStore.reset();
  const billsPaymentInfo = results.map((result, index) => ({...result, billId: '1', payId: `${index + 1}0`}));
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const pay = jest.spyOn(Services, 'batchBillPayment').mockResolvedValue({data: {billsPaymentInfo}} as never);
  const contact = {email: 'sara@example.com', phone: '09123456789'};
  const order = {bills: [bill(10, 100), bill(20, 200)], amount: 300, currency: 'IRR', isBatch: true};
  const receipt = batchReceipt(await payBills(order, payment, contact, mayBePaid));
  expect(pay).toHaveBeenLastCalledWith(expect.objectContaining(contact));
  expect({
    needsNoRepeat: isReceiptUnread(Date.now()),
    source: linesAt('screen', receipt).find(({label}) => label === i18n('paymentSource.DEPOSIT'))?.value,
    hasDate: receipt.date !== undefined,
    total: receipt.amount && Number.parseInt(receipt.amount),
  }).toEqual(expected);
});
