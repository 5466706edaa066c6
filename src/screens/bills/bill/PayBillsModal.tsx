import {useEffect, useRef} from 'react';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {rememberExpiry} from '../../../domain/payment/rememberExpiry';
import {SessionManager} from '../../../server/SessionManager';
import type {BillPaymentResults} from '../../../server/services/bills';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {payBills, type BillOrder} from './payBills';
import type {PaidBills} from './receipt/paidBills';

interface PayBillsModalProps {
  /** A new one opens the sheet. */
  order: BillOrder | undefined;
  contact: ReceiptContact | undefined;
  onPaid: (paid: PaidBills) => void;
}

const toPaidBills = (
  {billsPaymentInfo, payDate, currency}: BillPaymentResults,
  {bills}: BillOrder,
  payment: PaymentInfo,
): PaidBills => ({
  batchBillPaymentResultDTOs: billsPaymentInfo,
  requestBills: bills,
  payDate,
  currency,
  paymentSource: {
    type: payment.paymentSource,
    value: payment.paymentSource === 'CARD' ? payment.pan : payment.depositNumber,
  },
});

export const PayBillsModal = ({order, contact, onPaid}: PayBillsModalProps) => {
  const sheet = useRef<PaymentModal>(null);
  useEffect(() => {
    if (order) sheet.current?.show();
  }, [order]);
  if (!order) return null;

  const {bills, isBatch, ...cost} = order;
  const pay = async (payment: PaymentInfo) => {
    onPaid(toPaidBills(await payBills(order, payment, contact), order, payment));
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
