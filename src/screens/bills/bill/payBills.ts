import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {Services} from '../../../server/Services';
import type {BillPaymentResults} from '../../../server/services/bills';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import type {PayableBill} from './BillList';

/** What is paid together: it stays as it is, whatever becomes of the list meanwhile. */
export interface BillOrder extends PreviewConstraints {
  bills: readonly PayableBill[];
  amount: number;
  currency: string;
  /** The list holds more than one bill, though perhaps only one that can be paid. */
  isBatch: boolean;
}

export const payBills = async (
  {bills}: BillOrder,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): Promise<BillPaymentResults> => {
  const wanted = {
    billList: [...bills],
    email: contact?.email || undefined,
    phone: contact?.phone || undefined,
  };
  if (payment.paymentSource === 'DEPOSIT') {
    const {paymentSource, depositNumber, constraints} = payment;
    return (await Services.batchBillPayment({...wanted, paymentSource, depositNumber, constraints})).data;
  }
  const {expirationDate: expDate, ...card} = toCardSecrets(payment);
  return (await Services.batchBillPayment({...wanted, paymentSource: 'CARD', card: {...card, expDate}})).data;
};
