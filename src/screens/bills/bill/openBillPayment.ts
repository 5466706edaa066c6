import {PaymentModal} from '../../../components/payment/PaymentModal';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {payBills, type BillOrder} from './payBills';
import type {PaidBills} from './receipt/paidBills';

export const openBillPayment = (
  order: BillOrder,
  contact: ReceiptContact | undefined,
  onPaid: (paid: PaidBills) => void,
): void => {
  const {bills, isBatch, ...cost} = order;
  new PaymentModal({
    ...cost,
    // Before login there are only cards, and a card may pay several bills then.
    ...(isBatch && SessionManager.isLogin() ? {sourceType: 'DEPOSIT'} : {}),
    processType: 'PAYMENT',
    processDetailType: 'TEXT',
    processDetailValue: bills[0]?.title,
    transactionType: 'depositBatchBillPayment',
    onDoPayment: async payment => onPaid(await payBills(order, payment, contact)),
  }).show();
};
