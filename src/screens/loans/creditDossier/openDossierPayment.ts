/*
 * Opens the payment dialog for an order and supplies the calls with which it previews and pays.
 * The result of `payDossier` goes to `onPaid`; failures are worded for the deposit that was tried.
 */
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentModalProps} from '../../../components/payment/props';
import {paidFrom} from '../../../domain/payment/paidFrom';
import {i18n} from '../../../i18n/i18n';
import {appError} from '../../../server/errors';
import type {Debits} from './Debits';
import {
  describeRefusal,
  payDossier,
  previewDossierPayment,
  type DossierReceiptInfo,
  type PreviewedOrder,
} from './dossierPayment';

export interface DossierOpener extends Pick<PaymentModalProps, 'paymentDraft' | 'onUnheard' | 'onClose'> {
  debits: Debits;
  onPaid: (receipt: DossierReceiptInfo) => void;
}

/** Pays the debt of a credit line from a deposit. */
export const openDossierPayment = (
  order: PreviewedOrder,
  {debits, onPaid, ...others}: DossierOpener,
): void => {
  const {dossier, amount, isFull, automaticDeposit, constraints} = order;
  // Undefined until a payment is tried. `describeRefusal` then finds no deposit type and uses a
  // general text if the message needs one.
  let source: string | undefined;
  new PaymentModal({
    subject: `${i18n('creditDossier.creditDossier')}: ${dossier.dossierNumber}`,
    transactionType: 'depositCreditBillPayment',
    sourceType: 'DEPOSIT',
    source: automaticDeposit ? {depositNumber: automaticDeposit} : undefined,
    dossierNumber: dossier.dossierNumber,
    amount,
    currency: dossier.currency,
    constraints,
    texts: error => describeRefusal(error, source),
    beforeContinuePromiseCall: async () => ({constraints: await previewDossierPayment(order)}),
    // `payDossier` sends no amount for a full payment, so only this comparison ties it to the sum
    // in the order: one over '5000' stops if 5200 is owed now.
    onDoPayment: async payment => {
      // Set before the first call that can fail, because `texts` reads it for the refusal.
      source = paidFrom(payment).value;
      // It may have been paid elsewhere meanwhile, or by an earlier attempt. The bank takes what is owed now.
      if (isFull && String((await debits.askNow(dossier)).amount) !== amount) throw appError('debtChanged');
      onPaid(await payDossier(order, payment));
    },
    ...others,
  }).show();
};
