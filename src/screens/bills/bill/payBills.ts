import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {paidFrom} from '../../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {acting} from '../../../server/acting';
import {unansweredError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {BillPaymentRequest, BillPaymentResult} from '../../../server/services/bills';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {readOutcomes} from './answers';
import type {PayableBill} from './BillList';
import type {PaidBills} from './receipt/paidBills';

/** What is paid together: it stays as it is, whatever becomes of the list meanwhile. */
export interface BillOrder extends PreviewConstraints {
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

/** After a payment without an answer: what was "paid before" was paid by that. */
const countAsPaid = ({problem, ...bill}: BillPaymentResult): BillPaymentResult =>
  problem === 'isPaidBill' ? {...bill, success: true} : {...bill, problem};

/** `unheard` is an earlier payment for the same order that the bank hasn't answered. */
export const payBills = (
  order: BillOrder,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
  unheard?: PaymentInfo,
): Promise<PaidBills> =>
  acting(async () => {
    const {data} = await Services.batchBillPayment(requestOf(order, payment, contact));
    const answer = readOutcomes(data);
    // An answer that names no bill says nothing of the money.
    if (!answer?.billsPaymentInfo.length) throw await unansweredError();
    const {billsPaymentInfo, payDate = Date.now(), currency = order.currency} = answer;
    const isPaidNow = billsPaymentInfo.some(({success}) => success);
    return {
      batchBillPaymentResultDTOs: unheard ? billsPaymentInfo.map(countAsPaid) : billsPaymentInfo,
      requestBills: order.bills,
      payDate,
      currency,
      paymentSource: paidFrom(unheard && !isPaidNow ? unheard : payment),
    };
  });
