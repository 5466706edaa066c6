import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {ownerOf, payTransfer, type PlannedTransfer} from '../../../domain/transfers/payTransfer';
import {Services} from '../../../server/Services';
import type {LoanCardPreview} from '../../../server/services/loans';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import type {TransferPreview} from '../../../server/services/transferPreviews';
import type {Amount, MoneySum, ServerDate} from '../../../server/values';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import {isIbanNumberFormat} from '../../../util/iban';

/** Money for a loan of this bank, or for one of another bank, which collects it under an IBAN. */
export interface LoanOrder {
  /** The number of the loan, or the IBAN. */
  destination: string;
  /** In digits, without separators. */
  amount: string;
  currency: string;
}

/** What the bank has said of it, from the source that the customer has chosen last. */
export type LoanPreview = Partial<LoanCardPreview> &
  PreviewConstraints &
  Pick<TransferPreview, 'destination' | 'commissionInfo'>;

/** The proof of a payment for a loan. */
export interface LoanReceiptInfo {
  loanTransferType: 'cardToLoanNumber' | 'depositToLoanNumber' | 'depositToIban';
  /** A card or deposit number. */
  source: string;
  destination: string;
  destinationOwnerFullName?: string;
  amount: Amount;
  currency: string;
  referenceNumber: string;
  commissionInfo?: MoneySum;
  payId?: string;
  /** The moment at which the receipt opens when absent. */
  date?: ServerDate;
}

export const isForIban = ({destination}: Pick<LoanOrder, 'destination'>): boolean =>
  isIbanNumberFormat(destination, true);

const toTransfer = ({destination, amount, currency}: LoanOrder, source: string): PlannedTransfer => ({
  transferType: 'depositToIbanAch',
  source,
  destination,
  amount,
  currency,
});

/** Asks the bank what it takes to pay: from the deposit, or else from a card. */
export const previewLoanPayment = async (order: LoanOrder, depositNumber?: string): Promise<LoanPreview> => {
  const {destination: loanNumber, amount} = order;
  if (depositNumber === undefined) return (await Services.loanCardPreview({loanNumber, amount})).data;
  if (isForIban(order)) return TransferUtils.loadTransferPreview(toTransfer(order, depositNumber));
  return (await Services.loanDepositPreview({loanNumber, amount})).data;
};

const payOwnBank = async (
  {destination: loanNumber, amount, currency}: LoanOrder,
  payment: PaymentInfo,
): Promise<LoanReceiptInfo> => {
  // The money has gone by the time of the answer: what that leaves out is known from the question.
  const asked = {amount, currency};
  if (payment.paymentSource === 'CARD') {
    const {pan, twoPhaseReferenceCode, payId} = payment;
    const request = {
      ...toCardSecrets(payment),
      loanNumber,
      amount,
      twoPhaseReferenceCode,
      payId: payId || undefined,
    };
    const {data} = await Services.loanCardPay(request);
    return {...asked, ...data, loanTransferType: 'cardToLoanNumber', source: pan, destination: loanNumber};
  }
  const {depositNumber: source, constraints} = payment;
  const {data} = await Services.loanDepositPay({loanNumber, amount, depositNumber: source, constraints});
  return {...asked, ...data, loanTransferType: 'depositToLoanNumber', source, destination: loanNumber};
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
  try {
    return await payOwnBank(order, payment);
  } finally {
    // It may have been paid though no answer came.
    LoanUtils.removeLoanObject(order.destination);
  }
};
