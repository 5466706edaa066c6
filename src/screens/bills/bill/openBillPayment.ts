import {PaymentModal} from '../../../components/payment/PaymentModal';
import {outcomeOf} from '../../../core/carryOut';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {payBills, type BillOrder} from './payBills';
import type {PaidBills} from './receipt/paidBills';

interface Opener {
  contact: ReceiptContact | undefined;
  onPaid: (paid: PaidBills) => void;
  /** No answer came: they may be paid. */
  onUnheard: () => void;
}

export const openBillPayment = (order: BillOrder, {contact, onPaid, onUnheard}: Opener): void => {
  const {bills, isBatch, ...cost} = order;
  new PaymentModal({
    ...cost,
    // Before login there are only cards, and a card may pay several bills then.
    ...(isBatch && SessionManager.isLogin() ? {sourceType: 'DEPOSIT'} : {}),
    processType: 'PAYMENT',
    processDetailType: 'TEXT',
    processDetailValue: bills[0]?.title,
    transactionType: 'depositBatchBillPayment',
    onDoPayment: async (payment, unheard) => {
      try {
        onPaid(await payBills(order, payment, contact, unheard));
      } catch (error) {
        if (outcomeOf(error).isUnknown) onUnheard();
        throw error;
      }
    },
  }).show();
};
