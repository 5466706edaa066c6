import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {paidFrom} from '../../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {rememberExpiry} from '../../../domain/payment/rememberExpiry';
import {rememberReceiptOpened} from '../../../domain/payment/unreadReceipt';
import {bankNow} from '../../../server/bankClock';
import {requireResult} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {BillPaymentRequest} from '../../../server/services/bills';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {readOutcomes} from './readBills';
import type {PayableBill} from './BillList';
import {isPaidBefore, outcomesOf, type PaidBills} from './receipt/paidBills';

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

/** The bank pays no bill twice: whatever became of an earlier attempt, its answer says what is paid. */
export const payBills = async (
  order: BillOrder,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): Promise<PaidBills> => {
  const {data} = await Services.batchBillPayment(requestOf(order, payment, contact));
  const read = readOutcomes(data);
  // An answer that names no bill says nothing of the money.
  const answer = requireResult(read?.billsPaymentInfo.length ? read : undefined);
  rememberExpiry(payment);
  const {billsPaymentInfo, payDate = bankNow().getTime(), currency = order.currency} = answer;
  const paid: PaidBills = {
    batchBillPaymentResultDTOs: billsPaymentInfo,
    requestBills: order.bills,
    currency,
    payDate,
    paymentSource: paidFrom(payment),
  };
  const outcomes = outcomesOf(paid);
  const isAllPaid = outcomes.every(bill => bill.success || isPaidBefore(bill));
  if (isAllPaid && outcomes.some(({success}) => success)) rememberReceiptOpened();
  return paid;
};
