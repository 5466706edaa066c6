import {i18n} from '../../i18n/i18n';
import type {Amount} from '../../server/values';
import {completeNames} from '../accounts/owner';
import type {PaymentInfo} from '../payment/PaymentInfo';
import type {PaymentOptions} from '../payment/PaymentOptions';
import {sendPayment} from '../payment/sendPayment';
import type {TransferReceiptInfo} from './receiptInfo';
import {
  getProcessDetailByDestinationType,
  isToOwnTransfer,
  shouldRenderDestinationComment,
  shouldRenderSourceComment,
} from './rules';
import {TransferUtils, type PreviewedTransfer} from './TransferUtils';
import {TRANSFERS, type TransferType} from './types';

/** A transfer that the customer has put together, or repeats. */
export interface PlannedTransfer {
  transferType: TransferType;
  /** A card or deposit number. */
  source: string;
  /** A card number, a deposit number or an IBAN. */
  destination: string;
  /** In digits, without separators. */
  amount: Amount;
  currency: string;
}

export interface Owner {
  firstName: string;
  lastName: string;
  fullName: string;
}

/**
 * The owner of the destination; "unknown" in the customer's language for names that nobody knows. `savedName` is the one
 * under which the customer has paid before.
 */
export const ownerOf = (
  {destination = {}}: Pick<PreviewedTransfer, 'destination'>,
  savedName?: string,
): Owner => {
  const unknown = i18n('transfer.unknownOwner');
  const told = completeNames(destination);
  const {firstName, lastName, fullName} = told.fullName ? told : completeNames({fullName: savedName});
  return {firstName: firstName || unknown, lastName: lastName || unknown, fullName: fullName || unknown};
};

/** Nobody has named the owner so far. */
export const isUnknown = ({fullName}: Owner): boolean => fullName === i18n('transfer.unknownOwner');

/** The options of the payment sheet, after the bank's answer to the preview. */
export const toPaymentOptions = (
  transfer: PlannedTransfer,
  preview: PreviewedTransfer,
  owner: Owner,
): PaymentOptions & {transactionType: TransferType} => {
  const {transferType, destination, amount, currency} = transfer;
  const {sourceType, destinationType} = TRANSFERS[transferType];
  const {twoPhaseReferenceCode, payIdStatus, constraints, otpChallengeValues, commissionInfo, reasons} =
    preview;
  return {
    isTransfer: true,
    processType: 'TRANSFER_REQUEST',
    processDetailType: getProcessDetailByDestinationType(destinationType),
    processDetailValue: destination,
    transactionType: transferType,
    destination,
    destinationName: owner.fullName,
    toOwnTransfer: isToOwnTransfer(sourceType, destinationType, destination),
    showSourceComment: shouldRenderSourceComment(transferType),
    showDestinationComment: shouldRenderDestinationComment(transferType),
    amount,
    currency,
    twoPhaseReferenceCode,
    payIdStatus,
    constraints,
    otpChallengeValues,
    commissionInfo,
    transferReasons: reasons,
  };
};

/** Makes the transfer, with a signature if the bank demands one, and returns the data of the receipt. */
export const payTransfer = async (
  transfer: PlannedTransfer,
  preview: Pick<PreviewedTransfer, 'constraints'>,
  owner: Owner,
  paymentInfo: PaymentInfo,
): Promise<TransferReceiptInfo> => {
  const {transferType, source, destination} = transfer;
  const send = preview.constraints?.includes('digitalSignature')
    ? TransferUtils.doTransferWithDigitalSignature
    : TransferUtils.doTransfer;
  const {answer, date: paidAt} = await sendPayment(paymentInfo, () =>
    send({
      paymentInfo,
      transferType,
      source,
      destination,
      destinationOwnerFirstName: owner.firstName,
      destinationOwnerLastName: owner.lastName,
      destinationOwnerFullName: owner.fullName,
    }),
  );
  const {
    referenceNumber,
    commissionInfo,
    date = paidAt,
    destination: paidTo,
    amount = transfer.amount,
    currency = transfer.currency,
  } = answer;
  return {
    transferType,
    source,
    sourceType: TRANSFERS[transferType].sourceType,
    destination,
    destinationType: TRANSFERS[transferType].destinationType,
    // The answer may contain the owner's name even if the preview didn't.
    destinationOwnerFullName: (isUnknown(owner) && paidTo?.fullName) || owner.fullName,
    referenceNumber,
    commissionInfo,
    amount,
    currency,
    date,
    payId: paymentInfo.payId,
    reason: paymentInfo.paymentSource === 'DEPOSIT' ? paymentInfo.reason : undefined,
  };
};
