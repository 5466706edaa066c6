import {PaymentModal} from '../../../components/payment/PaymentModal';
import {
  describeRefusal,
  payDossier,
  previewDossierPayment,
  type DossierReceiptInfo,
  type PreviewedOrder,
} from './dossierPayment';

interface Opener {
  onPaid: (receipt: DossierReceiptInfo) => void;
  /** The payment sheet has gone, whatever became of the payment. */
  onClose: () => void;
}

/** Pays the debt of a credit line from a deposit. */
export const openDossierPayment = (order: PreviewedOrder, {onPaid, onClose}: Opener): void => {
  const {dossier, amount, automaticDeposit, constraints} = order;
  let source = automaticDeposit;
  new PaymentModal({
    transactionType: 'depositCreditBillPayment',
    sourceType: 'DEPOSIT',
    source: automaticDeposit ? {depositNumber: automaticDeposit} : undefined,
    dossierNumber: dossier.dossierNumber,
    amount,
    currency: dossier.currency,
    constraints,
    texts: error => describeRefusal(error, source),
    beforeContinuePromiseCall: async (_source, deposit) => {
      source = deposit?.depositNumber;
      return {constraints: await previewDossierPayment(order)};
    },
    onDoPayment: async payment => onPaid(await payDossier(order, payment)),
    onClose,
  }).show();
};
