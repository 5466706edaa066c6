/*
 * Builds a payment sheet for an order of bills and shows it at once, without a component that
 * renders it. The sheet gets a callback that asks what the bank demands, and one that pays through
 * `payBills` and passes the result to `onPaid`.
 */
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentModalProps} from '../../../components/payment/props';
import {permittedSource} from '../../../domain/payment/permittedSource';
import {Permissions} from '../../../domain/permissions/Permissions';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {payBills, type BillOrder} from './payBills';
import type {PaidBills} from './receipt/paidBills';

interface Opener extends Pick<PaymentModalProps, 'paymentDraft'> {
  contact: ReceiptContact | undefined;
  /**
   * Called for a deposit only, with the amount of the whole order.
   */
  demandsFor: (total: number) => Promise<PreviewConstraints>;
  onPaid: (paid: PaidBills) => void;
  onUnheard: () => void;
}

/**
 * Of the props spread below, later ones win: a `sourceType` from `permittedSource` would replace
 * the `DEPOSIT` set before it, and `others` comes last of all.
 */
export const openBillPayment = (order: BillOrder, {contact, demandsFor, onPaid, ...others}: Opener): void => {
  const {bills, isBatch, ...cost} = order;
  new PaymentModal({
    ...cost,
    // Before login there are only cards, and a card may pay several bills then.
    ...(isBatch && SessionManager.isLogin() ? {sourceType: 'DEPOSIT'} : {}),
    ...permittedSource(
      Permissions.EPAYMENT_BATCH_BILL_PAYMENT,
      Permissions.EPAYMENT_DEPOSIT_BATCH_BILL_PAYMENT,
    ),
    processType: 'PAYMENT',
    processDetailType: 'TEXT',
    processDetailValue: bills[0]?.title,
    transactionType: 'depositBatchBillPayment',
    bankRefusesRepeat: true,
    // The bank demands nothing beside a card.
    beforeContinuePromiseCall: async source => (source === 'DEPOSIT' ? demandsFor(cost.amount) : {}),
    // `earlier` travels with the result because the receipt needs it for the words about bills
    // that were paid before. If `payBills` rejects, `onPaid` isn't called.
    onDoPayment: async (payment, earlier) => onPaid({...(await payBills(order, payment, contact)), earlier}),
    ...others,
  }).show();
};
