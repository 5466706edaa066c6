/*
 * Runs the payment of a debt in a payment sheet, which opens for each new order. Continuing in the
 * sheet asks the bank for a preview, whose constraints and deposit are kept in the state and given
 * back to the sheet. Paying then sends the order and reports the receipt through onPaid.
 */
import {useEffect, useRef, useState} from 'react';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import {LatestOnly} from '../../../core/LatestOnly';
import type {DepositItem} from '../../../domain/accounts/DepositItem';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import type {Constraint} from '../../../server/services/secondFactors';
import {
  describeRefusal,
  payDossier,
  previewDossierPayment,
  type DossierReceiptInfo,
  type PreviewedOrder,
} from './dossierPayment';

interface DossierPaymentProps {
  /** A new one opens the payment sheet. */
  order: PreviewedOrder | undefined;
  onPaid: (receipt: DossierReceiptInfo) => void;
  /** The payment sheet has gone, whatever became of the payment. */
  onClose: () => void;
}

/** What the bank demands for the deposit that was chosen last. */
interface Previewed {
  /**
   * The order that the answer belongs to. Without it, constraints from one order could be applied
   * to the next.
   */
  order: PreviewedOrder;
  constraints?: Constraint[];
  source?: string;
}

/** Pays the debt of a credit line from a deposit. */
export const DossierPayment = ({order, onPaid, onClose}: DossierPaymentProps) => {
  const sheet = useRef<PaymentModal>(null);
  const [previewed, setPreviewed] = useState<Previewed>();
  const [previews] = useState(() => new LatestOnly());
  // Orders are compared by identity, so a new object opens the sheet even if its amount is the
  // same. Previews of the order before are forgotten first.
  useEffect(() => {
    previews.forget();
    if (order) sheet.current?.show();
  }, [order, previews]);
  // Must stay below the hooks, which React requires to run in the same order on every render.
  if (!order) return null;

  const {dossier, amount, automaticDeposit} = order;
  // Until a preview for this very order has arrived, the order's own constraints and its automatic
  // deposit apply.
  const {constraints, source} =
    previewed?.order === order ? previewed : {constraints: order.constraints, source: automaticDeposit};
  const goOn = async (_source: 'CARD' | 'DEPOSIT', deposit?: DepositItem) => {
    const isLatest = previews.ask();
    const demanded = await previewDossierPayment(order);
    // Answers may arrive out of order. If deposit A is chosen and then B, a late answer for A is
    // no longer the latest and is ignored, so B stays the source.
    if (isLatest()) setPreviewed({order, constraints: demanded, source: deposit?.depositNumber});
  };
  // onPaid runs after the payment has succeeded; a failure rejects the promise that the sheet
  // receives.
  const pay = async (payment: PaymentInfo) => onPaid(await payDossier(order, payment));
  return (
    <PaymentModal
      ref={sheet}
      transactionType="depositCreditBillPayment"
      sourceType="DEPOSIT"
      source={automaticDeposit ? {depositNumber: automaticDeposit} : undefined}
      dossierNumber={dossier.dossierNumber}
      amount={amount}
      currency={dossier.currency}
      constraints={constraints}
      texts={error => describeRefusal(error, source)}
      beforeContinuePromiseCall={goOn}
      onDoPayment={pay}
      onClose={onClose}
    />
  );
};
