import {DepositUtils} from '../../../domain/accounts/DepositUtils';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {sendPayment} from '../../../domain/payment/sendPayment';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {requireAnswer} from '../../../server/errors';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {Services} from '../../../server/Services';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import {replaceNamedPlaceholders} from '../../../util/placeholders';
import {readDemands} from '../../../domain/payment/demands';

/** A payment for the debt of a credit line. */
export interface DossierOrder {
  dossier: CreditDossierRecord;
  /** In digits, without separators. */
  amount: string;
  /** True if the whole debt is paid. */
  isFull: boolean;
  /** The deposit from which the bank collects the debt by itself; set if it is to pay now. */
  automaticDeposit?: string;
}

export type PreviewedOrder = DossierOrder & Pick<PreviewConstraints, 'constraints'>;

export interface DossierReceiptInfo {
  depositNumber: string;
  dossierNumber: string;
  ownerName: string;
  amount: string;
  currency: string;
  /** In milliseconds since 1970. */
  date: number;
}

/** What the customer has to provide for this payment, such as a password. */
export const previewDossierPayment = async ({
  amount,
  dossier: {currency},
}: DossierOrder): Promise<PreviewConstraints['constraints']> =>
  requireAnswer(readDemands((await Services.creditDossierPayBillPreview({amount, currency})).data))
    .constraints;

export const payDossier = async (order: DossierOrder, payment: PaymentInfo): Promise<DossierReceiptInfo> => {
  const {dossier, amount, isFull, automaticDeposit} = order;
  if (payment.paymentSource !== 'DEPOSIT') throw new Error('A credit line is paid from a deposit.');
  const {dossierNumber, currency, customer} = dossier;
  const {source, date} = await sendPayment(payment, () =>
    Services.creditDossierPayBill({
      dossierNumber,
      payAmount: isFull ? undefined : amount,
      depositNumber: automaticDeposit ? undefined : payment.depositNumber,
      payFullSettlement: isFull,
      payFromAutomaticDeposit: automaticDeposit !== undefined,
      constraints: payment.constraints,
    }),
  );
  const ownerName = [customer?.firstName, customer?.lastName].filter(Boolean).join(' ');
  return {depositNumber: source.value, dossierNumber, ownerName, amount, currency, date};
};

/** The text may name the type of the deposit that should have paid. */
export const describeRefusal = (error: unknown, depositNumber: string | undefined): string => {
  const deposits = DepositUtils.getDepositsFromCache().data;
  const groupType = deposits.find(deposit => deposit.depositNumber === depositNumber)?.groupType;
  const depositType = textOfCode('depositGroupTypes', groupType, '');
  const message = ExceptionMessageResolver.getMessage(error, 'creditDossier.exceptions');
  if (!depositType && message.includes('%depositType%'))
    return i18n('transfer.exceptions.deposit_type_error.source');
  return replaceNamedPlaceholders(message, {depositType});
};
