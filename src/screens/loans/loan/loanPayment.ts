import {readCardPreview, readPaid} from '../../../domain/loans/readLoans';
import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {readDemands} from '../../../domain/payment/demands';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {sendPayment} from '../../../domain/payment/sendPayment';
import {ownerOf, payTransfer, type PlannedTransfer} from '../../../domain/transfers/payTransfer';
import {TransferUtils, type PreviewedTransfer} from '../../../domain/transfers/TransferUtils';
import {requireAnswer, requireResult} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {LoanCardPreview} from '../../../server/services/loans';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import type {Amount, MoneySum, ServerDate} from '../../../server/values';
import {isIbanNumberFormat} from '../../../util/iban';
import {withoutUnseen} from '../../../util/texts';

/** A payment for a loan of this bank, or of another bank, which collects it through an IBAN. */
export interface LoanOrder {
  /** The number of the loan, or the IBAN. */
  destination: string;
  /** In digits, without separators. */
  amount: string;
  currency: string;
}

/** The bank's preview for the source that the customer has chosen last. */
export type LoanPreview = Partial<LoanCardPreview> &
  PreviewConstraints &
  Pick<PreviewedTransfer, 'destination' | 'commissionInfo' | 'reasons'>;

/** What the receipt of a loan's payment shows. */
export interface LoanReceiptInfo {
  loanTransferType: 'cardToLoanNumber' | 'depositToLoanNumber' | 'depositToIban';
  /** A card or deposit number. */
  source: string;
  destination: string;
  destinationOwnerFullName?: string;
  amount: Amount;
  currency: string;
  referenceNumber?: string;
  commissionInfo?: MoneySum;
  payId?: string;
  date: ServerDate;
}

/**
 * Converts a typed loan number or IBAN to the form that the bank accepts: without spaces, and "IR" in capitals. Dashes
 * belong to a loan number, not to an IBAN.
 */
export const toDestination = (typed: string): string => {
  const number = withoutUnseen(typed);
  const iban = number.replaceAll('-', '').toUpperCase();
  return isIbanNumberFormat(iban, true) ? iban : number;
};

export const isForIban = ({destination}: Pick<LoanOrder, 'destination'>): boolean =>
  isIbanNumberFormat(destination, true);

const toTransfer = ({destination, amount, currency}: LoanOrder, source: string): PlannedTransfer => ({
  transferType: 'depositToIbanAch',
  source,
  destination,
  amount,
  currency,
});

/** Asks the bank for the preview of a payment from the deposit, or from a card if there is none. */
export const previewLoanPayment = async (order: LoanOrder, depositNumber?: string): Promise<LoanPreview> => {
  const {destination: loanNumber, amount} = order;
  if (depositNumber !== undefined && isForIban(order))
    return TransferUtils.loadTransferPreview(toTransfer(order, depositNumber));
  const preview =
    depositNumber === undefined
      ? readCardPreview((await Services.loanCardPreview({loanNumber, amount})).data)
      : readDemands((await Services.loanDepositPreview({loanNumber, amount})).data);
  return requireAnswer(preview);
};

const askToPay = async (
  {destination: loanNumber, amount}: LoanOrder,
  payment: PaymentInfo,
): Promise<unknown> => {
  if (payment.paymentSource === 'DEPOSIT') {
    const {depositNumber, constraints} = payment;
    return (await Services.loanDepositPay({loanNumber, amount, depositNumber, constraints})).data;
  }
  const {twoPhaseReferenceCode, payId} = payment;
  const request = {
    ...toCardSecrets(payment),
    loanNumber,
    amount,
    twoPhaseReferenceCode,
    payId: payId || undefined,
  };
  return (await Services.loanCardPay(request)).data;
};

const payOwnBank = async (order: LoanOrder, payment: PaymentInfo): Promise<LoanReceiptInfo> => {
  const {answer, source, date} = await sendPayment(payment, async () =>
    requireResult(readPaid(await askToPay(order, payment))),
  );
  const {destination, amount, currency} = order;
  return {
    // Defaults from the order: show a receipt even if the answer lacks some of its values.
    amount,
    currency,
    date,
    ...answer,
    loanTransferType: source.type === 'CARD' ? 'cardToLoanNumber' : 'depositToLoanNumber',
    source: source.value,
    destination,
  };
};

export const payLoan = async (
  order: LoanOrder,
  preview: LoanPreview,
  payment: PaymentInfo,
): Promise<LoanReceiptInfo> => {
  if (payment.paymentSource === 'DEPOSIT' && isForIban(order)) {
    const transfer = toTransfer(order, payment.depositNumber);
    const paid = await payTransfer(transfer, preview, ownerOf(preview), payment);
    return {...paid, loanTransferType: 'depositToIban'};
  }
  return payOwnBank(order, payment);
};
