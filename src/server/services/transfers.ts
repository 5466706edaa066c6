import {act, actWithResult} from '../operation';
import type {Amount, MoneySum} from '../values';
import type {ConstraintsValues} from './secondFactors';
import type {TransferReason} from './transferInformation';

/** What a transfer sends; which fields it needs depends on its way. */
export interface TransferRequestData {
  pan?: string;
  pin?: string;
  cvv2?: string;
  /** The two digits of the year, then those of the month. */
  expirationDate?: string | null;
  depositNumber?: string;
  destinationPan?: string;
  destinationDepositNumber?: string;
  destinationIbanNumber?: string;
  /** The destination's owner: for RTGS in two fields, else in one. */
  fullName?: string;
  firstName?: string;
  lastName?: string;
  amount: Amount;
  twoPhaseReferenceCode?: string;
  sourceComment?: string;
  destinationComment?: string;
  payId?: string;
  constraints?: ConstraintsValues;
  reason?: TransferReason;
}

export interface TransferResult {
  referenceNumber: string;
  amount: Amount;
  currency: string;
  commissionInfo?: MoneySum;
  /** The last two only for a transfer to an IBAN. */
  depositNumber?: string;
  destination?: {fullName?: string; ibanNumber: string; payId?: string};
}

/** Some transfers want their amount as a text. */
const transfer = (
  path: string,
  fields: readonly (keyof TransferRequestData)[],
  toAmount: (amount: Amount) => Amount = amount => amount,
) =>
  actWithResult<TransferRequestData, TransferResult>(path, request => {
    const values: TransferRequestData = {
      ...request,
      amount: toAmount(request.amount),
      payId: request.payId || undefined,
      constraints: request.constraints || undefined,
      reason: request.reason || undefined,
    };
    return Object.fromEntries(fields.map(name => [name, values[name]]));
  });

const CARD_FIELDS = [
  'pan',
  'pin',
  'cvv2',
  'expirationDate',
  'amount',
  'twoPhaseReferenceCode',
  'payId',
  'constraints',
] as const;

export const cardToCardTransfer = transfer(
  'transfers/cardToCard/doTransfer',
  [...CARD_FIELDS, 'destinationPan'],
  String,
);

export const cardToDepositTransfer = transfer('transfers/cardToDeposit/doTransfer', [
  ...CARD_FIELDS,
  'destinationDepositNumber',
]);

export const cardToIbanTransfer = transfer('transfers/cardToIban/doTransfer', [
  ...CARD_FIELDS,
  'destinationIbanNumber',
]);

export const depositToDepositTransfer = transfer('transfers/depositToDeposit/doTransfer', [
  'depositNumber',
  'destinationDepositNumber',
  'amount',
  'sourceComment',
  'destinationComment',
  'payId',
  'constraints',
  'reason',
]);

export const depositToCardTransfer = transfer('transfers/depositToCard/doTransfer', [
  'depositNumber',
  'destinationPan',
  'amount',
  'twoPhaseReferenceCode',
  'sourceComment',
  'destinationComment',
  'payId',
  'constraints',
]);

const DEPOSIT_TO_IBAN_FIELDS = [
  'depositNumber',
  'destinationIbanNumber',
  'amount',
  'sourceComment',
  'payId',
  'constraints',
  'reason',
] as const;

export const depositToIbanAchTransfer = transfer(
  'transfers/depositToIban/ach/doTransfer',
  [...DEPOSIT_TO_IBAN_FIELDS, 'fullName'],
  String,
);

export const depositToIbanRtgsTransfer = transfer(
  'transfers/depositToIban/rtgs/doTransfer',
  [...DEPOSIT_TO_IBAN_FIELDS, 'firstName', 'lastName'],
  String,
);

export const depositToIbanPolTransfer = transfer(
  'transfers/depositToIban/pol/doTransfer',
  [...DEPOSIT_TO_IBAN_FIELDS, 'fullName'],
  String,
);

/** Calls off an ACH transfer that the bank hasn't carried out yet. */
export const achCancel = act<{referenceId: string}>('transfers/ach/cancel', ['referenceId']);
