import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentModalProps} from '../../../components/payment/props';
import {showAlert} from '../../../core/overlays/show';
import type {GivenSource, PaymentOptions} from '../../../domain/payment/PaymentOptions';
import {permittedSource} from '../../../domain/payment/permittedSource';
import {Permissions} from '../../../domain/permissions/Permissions';
import {getTransferMessage} from '../../../domain/transfers/failures';
import {i18n} from '../../../i18n/i18n';
import {appError} from '../../../server/errors';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {
  isForIban,
  payLoan,
  previewLoanPayment,
  type LoanOrder,
  type LoanPreview,
  type LoanReceiptInfo,
} from './loanPayment';

/** `depositNumber` is set if the bank is to take the money from the deposit that it collects instalments from. */
export type OpenOrder = LoanOrder & {depositNumber?: string};

export interface LoanOpener extends Pick<PaymentModalProps, 'paymentDraft' | 'onUnheard' | 'onClose'> {
  onPaid: (receipt: LoanReceiptInfo) => void;
  /** Asks the bank whether the amount is a debt that still stands; absent if the customer has typed it. */
  isOwed?: () => Promise<boolean>;
}

const warnOfUnknownOwner = (): void =>
  showAlert({
    title: i18n('general.alert'),
    message: i18n('transfer.continueIfYouAreSure'),
    buttons: [{text: i18n('general.understood'), style: 'warning'}],
  });

const sourceOf = ({depositNumber, ...order}: OpenOrder): GivenSource => {
  if (depositNumber) return {sourceType: 'DEPOSIT', source: {depositNumber}};
  if (isForIban(order)) return {sourceType: 'DEPOSIT'};
  return permittedSource(Permissions.EPAYMENT_PAY_LOAN_BY_CARD, Permissions.PAY_LOAN);
};

/** What is paid, and who gets the money as soon as the bank has said so. */
const nameOf = (order: OpenOrder, owner?: string): string => {
  const number = `${i18n(isForIban(order) ? 'transfer.ibanNumber' : 'loan.loanNumber')}: ${order.destination}`;
  return owner ? `${number}\n${i18n('transfer.destinationName')}: ${owner}` : number;
};

/** The options of the payment sheet that come from a preview. */
const optionsOf = ({bankName, destination, reasons, ...preview}: LoanPreview): Partial<PaymentOptions> => {
  const {constraints, otpChallengeValues, payIdStatus, twoPhaseReferenceCode, commissionInfo} = preview;
  return {
    constraints,
    otpChallengeValues,
    payIdStatus,
    twoPhaseReferenceCode,
    commissionInfo,
    processDetailValue: bankName,
    destinationName: destination?.fullName,
    transferReasons: reasons,
  };
};

/**
 * Pays for a loan: the customer's own, somebody else's, or one of another bank. Asks the bank for a preview as soon as
 * the source is known. If the order names the deposit, request the preview before and pass it as `first`.
 */
export const openLoanPayment = (
  order: OpenOrder,
  {onPaid, isOwed, ...others}: LoanOpener,
  first: LoanPreview = {},
): void => {
  const isTransfer = isForIban(order);
  /** Previews by deposit number; the key for cards is undefined. */
  const previews = new Map([[order.depositNumber, first]]);
  new PaymentModal({
    ...optionsOf(first),
    ...sourceOf(order),
    processType: 'PAYMENT',
    processDetailType: 'TEXT',
    ...(isTransfer
      ? {transactionType: 'depositToIbanAch', destination: order.destination}
      : {transactionType: 'depositLoanPayment', loanPayId: order.destination}),
    subject: nameOf(order),
    // Without it, the customer chooses one of the bank's reasons.
    predefinedTransferReason: GlobalStore.get(KEYS.LOAN_CONFIG)?.reason,
    amount: order.amount,
    currency: order.currency,
    texts: isTransfer ? error => getTransferMessage(error, 'depositToIbanAch') : 'loan.exceptions',
    beforeContinuePromiseCall: async (_source, deposit) => {
      const preview = await previewLoanPayment(order, deposit?.depositNumber);
      previews.set(deposit?.depositNumber, preview);
      const options = optionsOf(preview);
      return {...options, subject: nameOf(order, options.destinationName)};
    },
    onContinue: ({destinationName}) => {
      if (isTransfer && !destinationName) warnOfUnknownOwner();
    },
    onDoPayment: async info => {
      // It may have been paid elsewhere meanwhile, or by an earlier attempt.
      if (isOwed && !(await isOwed())) throw appError('debtChanged');
      const deposit = info.paymentSource === 'DEPOSIT' ? info.depositNumber : undefined;
      onPaid(await payLoan(order, previews.get(deposit) ?? first, info));
    },
    ...others,
  }).show();
};
