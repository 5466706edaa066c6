import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {readCardPreview, readPaid} from '../../../domain/loans/readLoans';
import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {readDemands} from '../../../domain/payment/demands';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {payOnce} from '../../../domain/payment/payOnce';
import {ownerOf, payTransfer, type PlannedTransfer} from '../../../domain/transfers/payTransfer';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import {acting} from '../../../server/acting';
import {requireAnswer, requireResult} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {LoanCardPreview} from '../../../server/services/loans';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import type {TransferPreview} from '../../../server/services/transferPreviews';
import type {Amount, MoneySum, ServerDate} from '../../../server/values';
import {isIbanNumberFormat} from '../../../util/iban';
import {withoutMarks} from '../../../util/texts';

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
  /** A card or deposit number; absent when it isn't known. */
  source?: string;
  destination: string;
  destinationOwnerFullName?: string;
  amount: Amount;
  currency: string;
  referenceNumber?: string;
  commissionInfo?: MoneySum;
  payId?: string;
  /** The moment at which the receipt opens when absent. */
  date?: ServerDate;
}

/** The number of a loan or an IBAN as the bank takes it, though it was typed in groups, or with "ir" before it. */
export const toDestination = (typed: string): string => {
  const number = withoutMarks(typed).replace(/\s/g, '');
  const iban = number.toUpperCase();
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

/** Asks the bank what it takes to pay: from the deposit, or else from a card. */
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

const sendPayment = async (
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
  const {answer, source, date} = await payOnce(order, payment, () =>
    acting(async () => requireResult(readPaid(await sendPayment(order, payment)))),
  );
  const {destination, amount, currency} = order;
  return {
    // The money has gone: a receipt is shown whatever the answer leaves out.
    amount,
    currency,
    date,
    ...answer,
    loanTransferType: source?.type === 'CARD' ? 'cardToLoanNumber' : 'depositToLoanNumber',
    source: source?.value,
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
  try {
    return await payOwnBank(order, payment);
  } finally {
    // It may have been paid though no answer came.
    LoanUtils.removeLoanObject(order.destination);
  }
};
