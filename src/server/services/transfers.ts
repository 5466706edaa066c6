import {change, changeByCard, changeWithResult} from '../operation';
import type {Amount, MoneySum} from '../values';
import type {ConstraintsValues} from './secondFactors';
import type {TransferReason} from './transferInformation';
import type {TransferType} from './transferPreviews';

/** `Sum` is `string` where the bank wants the amount as a text. */
interface Transfer<Sum extends Amount> {
  amount: Sum;
  /** Leave it out if there is none: don't send an empty text. */
  payId?: string;
  constraints?: ConstraintsValues;
}

interface FromCard<Sum extends Amount = Amount> extends Transfer<Sum> {
  pan: string;
  pin: string;
  cvv2?: string;
  /** The two digits of the year, then those of the month; nothing where the customer wasn't asked. */
  expirationDate: string | null;
  twoPhaseReferenceCode: string | undefined;
}

interface FromDeposit<Sum extends Amount = Amount> extends Transfer<Sum> {
  depositNumber: string;
  sourceComment?: string;
}

interface FromDepositToIban extends FromDeposit<string> {
  destinationIbanNumber: string;
  reason?: TransferReason;
}

/** What each kind of transfer sends. */
interface TransferRequests {
  cardToCard: FromCard<string> & {destinationPan: string};
  cardToDeposit: FromCard & {destinationDepositNumber: string};
  cardToIban: FromCard & {destinationIbanNumber: string};
  depositToDeposit: FromDeposit & {
    destinationDepositNumber: string;
    destinationComment?: string;
    reason?: TransferReason;
  };
  depositToCard: FromDeposit & {
    destinationPan: string;
    destinationComment?: string;
    twoPhaseReferenceCode: string | undefined;
  };
  depositToIbanAch: FromDepositToIban & {fullName?: string};
  depositToIbanRtgs: FromDepositToIban & {firstName?: string; lastName?: string};
  depositToIbanPol: FromDepositToIban & {fullName?: string};
}

export type TransferRequestData = TransferRequests[TransferType];

export interface TransferResult {
  referenceNumber: string;
  amount: Amount;
  currency: string;
  commissionInfo?: MoneySum;
  /** The last two only for a transfer to an IBAN. */
  depositNumber?: string;
  destination?: {fullName?: string; ibanNumber?: string; payId?: string};
}

const transfer = <Type extends TransferType>(path: string, send = changeWithResult) =>
  send<TransferRequests[Type], TransferResult>(path, request => request);

export const cardToCardTransfer = transfer<'cardToCard'>('transfers/cardToCard/doTransfer', changeByCard);
export const cardToDepositTransfer = transfer<'cardToDeposit'>(
  'transfers/cardToDeposit/doTransfer',
  changeByCard,
);
export const cardToIbanTransfer = transfer<'cardToIban'>('transfers/cardToIban/doTransfer', changeByCard);
export const depositToDepositTransfer = transfer<'depositToDeposit'>('transfers/depositToDeposit/doTransfer');
export const depositToCardTransfer = transfer<'depositToCard'>('transfers/depositToCard/doTransfer');
export const depositToIbanAchTransfer = transfer<'depositToIbanAch'>(
  'transfers/depositToIban/ach/doTransfer',
);
export const depositToIbanRtgsTransfer = transfer<'depositToIbanRtgs'>(
  'transfers/depositToIban/rtgs/doTransfer',
);
export const depositToIbanPolTransfer = transfer<'depositToIbanPol'>(
  'transfers/depositToIban/pol/doTransfer',
);

/** Calls off an ACH transfer that the bank hasn't carried out yet. */
export const achCancel = change<{referenceId: string}>('transfers/ach/cancel', ['referenceId']);
