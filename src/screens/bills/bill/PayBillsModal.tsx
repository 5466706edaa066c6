/*
 * Shows the payment sheet for an order of bills and pays them once the customer has confirmed. A
 * new order opens the sheet through its ref, the confirmed payment goes to `payBills`, and the
 * result goes up through `onPaid`.
 */
import {useEffect, useRef} from 'react';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {rememberExpiry} from '../../../domain/payment/rememberExpiry';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {payBills, type BillOrder} from './payBills';
import type {PaidBills} from './receipt/paidBills';

interface PayBillsModalProps {
  /** A new one opens the sheet. */
  order: BillOrder | undefined;
  contact: ReceiptContact | undefined;
  onPaid: (paid: PaidBills) => void;
}

export const PayBillsModal = ({order, contact, onPaid}: PayBillsModalProps) => {
  const sheet = useRef<PaymentModal>(null);
  // Effects run after the render that mounts the sheet, so the ref is filled by then. What counts
  // is the identity of `order`: passing the same object again doesn't reopen the sheet.
  useEffect(() => {
    if (order) sheet.current?.show();
  }, [order]);
  if (!order) return null;

  const {bills, isBatch, ...cost} = order;
  const pay = async (payment: PaymentInfo) => {
    // If `payBills` rejects, `onPaid` isn't called and the rejection goes back to the sheet.
    onPaid(await payBills(order, payment, contact));
    rememberExpiry(payment);
  };
  return (
    <PaymentModal
      ref={sheet}
      {...cost}
      // Before login there are only cards, and a card may pay several bills then.
      {...(isBatch && SessionManager.isLogin() ? {sourceType: 'DEPOSIT'} : {})}
      processType="PAYMENT"
      processDetailType="TEXT"
      processDetailValue={bills[0]?.title}
      transactionType="depositBatchBillPayment"
      onDoPayment={pay}
    />
  );
};
