import {i18n} from '../../i18n/i18n';
import type {TransferReason} from '../../server/services/transferInformation';
import {isDepositToIbanReasonConfigEnable, isNormalTransferReasonConfigEnable} from '../transfers/rules';
import {
  findMissingAnswers,
  firstAnswers,
  getConstraintsValues,
  type Demand,
  type DemandAnswers,
} from './demands';
import type {DepositPaymentInfo} from './PaymentInfo';
import type {PaymentOptions} from './PaymentOptions';

/** What the customer types to pay from a deposit, in the order in which it is asked for. */
interface DepositAnswers extends DemandAnswers {
  reason: string;
  payId: string;
  sourceComment: string;
  destinationComment: string;
}

export const firstDepositAnswers = (demands: readonly Demand[]): DepositAnswers => ({
  reason: '',
  payId: '',
  ...firstAnswers(demands),
  sourceComment: '',
  destinationComment: '',
});

/** The reasons among which the customer must choose; empty if no reason is needed. */
export const reasonsToChoose = ({
  transactionType,
  transferReasons = [],
  predefinedTransferReason,
}: PaymentOptions): readonly TransferReason[] =>
  !predefinedTransferReason && isDepositToIbanReasonConfigEnable(transactionType) ? transferReasons : [];

/** Whether the customer types the reason of the payment. */
export const isReasonTyped = ({transactionType, predefinedTransferReason}: PaymentOptions): boolean =>
  !predefinedTransferReason && isNormalTransferReasonConfigEnable(transactionType);

/** The error texts of required fields that are empty. */
export const findMissingDepositAnswers = (
  demands: readonly Demand[],
  answers: DepositAnswers,
  options: PaymentOptions,
): Partial<Record<keyof DepositAnswers, string>> => ({
  ...(isReasonTyped(options) &&
    !answers.reason.trim() && {reason: i18n('paymentScreen.validations.reasonRequired')}),
  ...(options.payIdStatus === 'REQUIRED' &&
    !answers.payId && {payId: i18n('paymentScreen.validations.payIdRequired')}),
  ...findMissingAnswers(demands, answers),
});

export const toDepositPayment = (
  depositNumber: string,
  {demands, chosenReason}: {demands: readonly Demand[]; chosenReason?: TransferReason},
  answers: DepositAnswers,
  {amount, twoPhaseReferenceCode, predefinedTransferReason}: PaymentOptions,
): DepositPaymentInfo => {
  const {payId, reason, sourceComment, destinationComment} = answers;
  const constraints = getConstraintsValues(demands, answers);
  return {
    paymentSource: 'DEPOSIT',
    depositNumber,
    amount,
    twoPhaseReferenceCode,
    payId,
    constraints: Object.keys(constraints).length > 0 ? constraints : undefined,
    sourceComment: sourceComment.trim() ? sourceComment : undefined,
    destinationComment: destinationComment.trim() ? destinationComment : undefined,
    reason: predefinedTransferReason ?? chosenReason ?? (reason ? {description: reason} : undefined),
  };
};
