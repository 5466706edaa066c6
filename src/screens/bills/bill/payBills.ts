import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {paidFrom, sameSource} from '../../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {payFor, settle, unheardPaymentFor, type EarlierPayment} from '../../../domain/payment/payOnce';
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
const countAsPaid = ({billId, payId}: BillPaymentResult, {date}: EarlierPayment): BillPaymentResult => ({
  billId,
  payId,
  success: true,
  payDate: date,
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
  const findEarlier = (result: BillPaymentResult): EarlierPayment | undefined => {
    const bill = result.problem === 'isPaidBill' ? unheard.find(isAbout(result)) : undefined;
    return bill && unheardPaymentFor(purposeOf(bill));
  };
  const now = paidFrom(payment);
  const outcomes = billsPaymentInfo.map(result => {
    const earlier = findEarlier(result);
    return earlier
      ? {result: countAsPaid(result, earlier), ...earlier}
      : {result, source: now, date: payDate};
  });
  const results = outcomes.map(({result}) => result);
  const successes = outcomes.filter(({result}) => result.success);
  const paid = bills.filter(bill => successes.some(({result}) => isAbout(result)(bill)));
  if (paid.length > 0) settle(paid.map(purposeOf));
  return {
    batchBillPaymentResultDTOs: results,
    requestBills: bills,
    payDate: successes.length > 0 ? Math.max(...successes.map(({date}) => date)) : payDate,
    currency,
    paymentSource: successes.length > 0 ? sameSource(successes.map(({source}) => source)) : now,
  };
};
