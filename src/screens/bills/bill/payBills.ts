import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {paidFrom} from '../../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {forgetUnheard, payFor, unheardPaymentFor} from '../../../domain/payment/unheardPayments';
import {acting} from '../../../server/acting';
import {unansweredError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {BillPaymentRequest, BillPaymentResult} from '../../../server/services/bills';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {readOutcomes} from './answers';
import type {BillNumbers, PayableBill} from './BillList';
import {isAbout, type PaidBills} from './receipt/paidBills';

/** What is paid together: it stays as it is, whatever becomes of the list meanwhile. */
export interface BillOrder {
  bills: readonly PayableBill[];
  amount: number;
  currency: string;
  /** The list holds more than one bill, though perhaps only one that can be paid. */
  isBatch: boolean;
}

const requestOf = (
  {bills}: BillOrder,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): BillPaymentRequest => {
  const wanted = {
    billList: [...bills],
    email: contact?.email || undefined,
    phone: contact?.phone || undefined,
  };
  if (payment.paymentSource === 'DEPOSIT') {
    const {paymentSource, depositNumber, constraints} = payment;
    return {...wanted, paymentSource, depositNumber, constraints};
  }
  const {expirationDate: expDate, ...card} = toCardSecrets(payment);
  return {...wanted, paymentSource: 'CARD', card: {...card, expDate}};
};

const purposeOf = ({billId, payId}: BillNumbers): string => `bill ${billId} ${payId}`;

/** The bank may say little of the refusal; what it says is about this payment, not about the one that has paid. */
const countAsPaid = ({billId, payId}: BillPaymentResult): BillPaymentResult => ({
  billId,
  payId,
  success: true,
});

/** What was "paid before" was paid by an earlier payment of these bills, if one is without an answer. */
export const payBills = async (
  order: BillOrder,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): Promise<PaidBills> => {
  const {bills} = order;
  const unheard = bills.filter(bill => unheardPaymentFor(purposeOf(bill)));
  const answer = await payFor(bills.map(purposeOf), payment, () =>
    acting(async () => {
      const {data} = await Services.batchBillPayment(requestOf(order, payment, contact));
      const outcomes = readOutcomes(data);
      // An answer that names no bill says nothing of the money.
      if (!outcomes?.billsPaymentInfo.length) throw await unansweredError();
      return outcomes;
    }),
  );
  const {billsPaymentInfo, payDate = Date.now(), currency = order.currency} = answer;
  const wasPaid = (result: BillPaymentResult) =>
    result.problem === 'isPaidBill' ? unheard.find(isAbout(result)) : undefined;
  const paidBefore = billsPaymentInfo.map(wasPaid).find(bill => bill !== undefined);
  const isPaidNow = billsPaymentInfo.some(({success}) => success);
  const source = !isPaidNow && paidBefore && unheardPaymentFor(purposeOf(paidBefore));
  const results = billsPaymentInfo.map(result => (wasPaid(result) ? countAsPaid(result) : result));
  const paid = bills.filter(bill => results.some(result => result.success && isAbout(result)(bill)));
  forgetUnheard(paid.map(purposeOf));
  return {
    batchBillPaymentResultDTOs: results,
    requestBills: bills,
    payDate,
    currency,
    paymentSource: source || paidFrom(payment),
  };
};
