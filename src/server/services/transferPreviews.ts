import {Networking} from '../Networking';
import {sessionHeaders, type Method, type Operation} from '../operation';
import type {ServerAnswer} from '../ServerAnswer';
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

type PreviewOperation = <Scope, Args extends unknown[]>(
  source: string,
  amount: Amount,
  destination: string,
  scope?: Scope,
  method?: NoInfer<Method<TransferPreview, Scope, Args>>,
  ...methodParams: Args
) => Promise<ServerAnswer<TransferPreview>>;

const preview =
  (
    path: string,
    sourceField: 'pan' | 'depositNumber',
    destinationField: 'destinationPan' | 'destinationDepositNumber' | 'destinationIbanNumber',
  ): PreviewOperation =>
  (source, amount, destination, ...caller) =>
    Networking.post<TransferPreview>(
      path,
      {[sourceField]: source, amount, [destinationField]: destination},
      sessionHeaders(),
      ...caller,
    );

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

/** A way on which money can go. Its operations are its name followed by "Preview" and by "Transfer". */
export type TransferType = keyof typeof previews;

export interface TransferPreviewRequest {
  transferType: TransferType;
  source: string;
  amount: Amount;
  destination: string;
}

export const getTransferPreview: Operation<TransferPreviewRequest, TransferPreview> = (
  {transferType, source, amount, destination},
  ...caller
) => previews[transferType](source, String(amount), destination, ...caller);
