import {useEffect, useRef, useState} from 'react';
import {PaymentModal} from '../../../components/payment/PaymentModal';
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
}

/** What the bank demands for the deposit that was chosen last. */
interface Previewed {
  order: PreviewedOrder;
  constraints?: Constraint[];
  source?: string;
}

/** Pays the debt of a credit line from a deposit. */
export const DossierPayment = ({order, onPaid}: DossierPaymentProps) => {
  const sheet = useRef<PaymentModal>(null);
  const [previewed, setPreviewed] = useState<Previewed>();
  useEffect(() => {
    if (order) sheet.current?.show();
  }, [order]);
  if (!order) return null;

  const {dossier, amount, automaticDeposit} = order;
  const {constraints, source} =
    previewed?.order === order ? previewed : {constraints: order.constraints, source: automaticDeposit};
  const goOn = async (_source: 'CARD' | 'DEPOSIT', deposit?: DepositItem) => {
    const demanded = await previewDossierPayment(order);
    setPreviewed({order, constraints: demanded, source: deposit?.depositNumber});
  };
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
    />
  );
};
