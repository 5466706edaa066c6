/*
 * Checks that a receipt claims no more than the bank has confirmed when two bills are paid
 * together. Each case sends a mocked answer through `payBills` and `batchReceipt`, then looks at
 * the mark of an unread receipt and at the source, date and total shown.
 */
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

/**
 * A bill paid before and a refused one both have `success: false`; `problem` alone tells them
 * apart.
 */
const paid = {success: true};
const paidBefore = {success: false, problem: 'isPaidBill'};
const refused = {success: false, problem: 'insufficient_funds'};

// The bills cost 100 and 200, so two paid give a total of 300 and only the first paid gives 100.
// `needsNoRepeat` holds when no bill is left open and at least one was paid now. Two bills paid
// before therefore leave it false.
test.each([
  ['all are paid', [paid, paid], {needsNoRepeat: true, source: '1', hasDate: true, total: 300}],
  [
    'one is paid, and one was before',
    [paid, paidBefore],
    {needsNoRepeat: true, source: '1', hasDate: true, total: 100},
  ],
  ['one is refused', [paid, refused], {needsNoRepeat: false, source: '1', hasDate: true, total: 100}],
  ['the bank says nothing of one', [paid], {needsNoRepeat: false, source: '1', hasDate: true, total: 100}],
  ['they were paid before', [paidBefore, paidBefore], {needsNoRepeat: false, hasDate: false}],
])('of two bills, when %s, the receipt claims no more than that', async (_, results, expected) => {
  GlobalStore.reset();
  // The pay ids become 10 and 20, like those of the ordered bills. With a single result, the bill
  // with pay id 20 gets no answer.
  const billsPaymentInfo = results.map((result, index) => ({...result, billId: '1', payId: `${index + 1}0`}));
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const pay = jest.spyOn(Services, 'batchBillPayment').mockResolvedValue({data: {billsPaymentInfo}} as never);
  const contact = {email: 'sara@example.com', phone: '09123456789'};
  const order = {bills: [bill(10, 100), bill(20, 200)], amount: 300, currency: 'IRR', isBatch: true};
  const receipt = batchReceipt(await payBills(order, payment, contact));
  expect(pay).toHaveBeenLastCalledWith(expect.objectContaining(contact));
  // `toEqual` ignores keys that are undefined, so a case that leaves out `source` and `total`
  // expects the receipt to have neither.
  expect({
    needsNoRepeat: isReceiptUnread(Date.now()),
    source: linesAt('screen', receipt).find(({label}) => label === i18n('paymentSource.DEPOSIT'))?.value,
    hasDate: receipt.date !== undefined,
    total: receipt.amount && Number.parseInt(receipt.amount),
  }).toEqual(expected);
});
