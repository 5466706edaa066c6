import {readByPost, type Operation} from '../operation';
import type {Amount, MoneySum} from '../values';
import type {PreviewConstraints} from './secondFactors';

/** Each field is missing, or empty, where the bank doesn't know it. */
export interface TransferDestination {
  firstName?: string;
  lastName?: string;
  fullName?: string;
}

export interface TransferPreview extends PreviewConstraints {
  twoPhaseReferenceCode?: string;
  /** Whether the customer gives a payment id; with any other value there is none. */
  payIdStatus?: 'REQUIRED' | 'OPTIONAL';
  commissionInfo?: MoneySum;
  currency: string;
  destination?: TransferDestination;
}

interface PreviewedTransfer {
  source: string;
  amount: Amount;
  destination: string;
}

const preview = (
  path: string,
  sourceField: 'pan' | 'depositNumber',
  destinationField: 'destinationPan' | 'destinationDepositNumber' | 'destinationIbanNumber',
) =>
  readByPost<PreviewedTransfer, TransferPreview>(path, ({source, amount, destination}) => ({
    [sourceField]: source,
    amount,
    [destinationField]: destination,
  }));

export const cardToCardPreview = preview('transfers/cardToCard/preview', 'pan', 'destinationPan');
export const cardToDepositPreview = preview(
  'transfers/cardToDeposit/preview',
  'pan',
  'destinationDepositNumber',
);
export const cardToIbanPreview = preview('transfers/cardToIban/preview', 'pan', 'destinationIbanNumber');
export const depositToDepositPreview = preview(
  'transfers/depositToDeposit/preview',
  'depositNumber',
  'destinationDepositNumber',
);
export const depositToCardPreview = preview(
  'transfers/depositToCard/preview',
  'depositNumber',
  'destinationPan',
);
export const depositToIbanAchPreview = preview(
  'transfers/depositToIban/ach/preview',
  'depositNumber',
  'destinationIbanNumber',
);
export const depositToIbanRtgsPreview = preview(
  'transfers/depositToIban/rtgs/preview',
  'depositNumber',
  'destinationIbanNumber',
);
export const depositToIbanPolPreview = preview(
  'transfers/depositToIban/pol/preview',
  'depositNumber',
  'destinationIbanNumber',
);

const previews = {
  cardToCard: cardToCardPreview,
  cardToDeposit: cardToDepositPreview,
  cardToIban: cardToIbanPreview,
  depositToDeposit: depositToDepositPreview,
  depositToCard: depositToCardPreview,
  depositToIbanAch: depositToIbanAchPreview,
  depositToIbanRtgs: depositToIbanRtgsPreview,
  depositToIbanPol: depositToIbanPolPreview,
};

/** A kind of transfer. Its two operations are called `<type>Preview` and `<type>Transfer`. */
export type TransferType = keyof typeof previews;

export interface TransferPreviewRequest extends PreviewedTransfer {
  transferType: TransferType;
}

export const getTransferPreview: Operation<TransferPreviewRequest, TransferPreview> = ({
  transferType,
  amount,
  ...ends
}) => previews[transferType]({...ends, amount: String(amount)});
