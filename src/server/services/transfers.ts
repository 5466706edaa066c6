import {act, actWithResult} from '../operation';
import type {Amount, MoneySum} from '../values';
import type {ConstraintsValues} from './secondFactors';
import type {TransferReason} from './transferInformation';
import type {TransferType} from './transferPreviews';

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

const FROM_CARD = [
  'pan',
  'pin',
  'cvv2',
  'expirationDate',
  'amount',
  'twoPhaseReferenceCode',
  'payId',
  'constraints',
] as const;

const TO_IBAN = [
  'depositNumber',
  'destinationIbanNumber',
  'amount',
  'sourceComment',
  'payId',
  'constraints',
  'reason',
] as const;

const FIELDS: Record<TransferType, readonly (keyof TransferRequestData)[]> = {
  cardToCard: [...FROM_CARD, 'destinationPan'],
  cardToDeposit: [...FROM_CARD, 'destinationDepositNumber'],
  cardToIban: [...FROM_CARD, 'destinationIbanNumber'],
  depositToDeposit: [
    'depositNumber',
    'destinationDepositNumber',
    'amount',
    'sourceComment',
    'destinationComment',
    'payId',
    'constraints',
    'reason',
  ],
  depositToCard: [
    'depositNumber',
    'destinationPan',
    'amount',
    'twoPhaseReferenceCode',
    'sourceComment',
    'destinationComment',
    'payId',
    'constraints',
  ],
  depositToIbanAch: [...TO_IBAN, 'fullName'],
  depositToIbanRtgs: [...TO_IBAN, 'firstName', 'lastName'],
  depositToIbanPol: [...TO_IBAN, 'fullName'],
};

const AMOUNT_AS_TEXT: readonly TransferType[] = [
  'cardToCard',
  'depositToIbanAch',
  'depositToIbanRtgs',
  'depositToIbanPol',
];

/** What a transfer of that type sends of the data. The customer signs the same record. */
export const toTransferBody = (type: TransferType, data: TransferRequestData): TransferRequestData => {
  const {amount, payId, constraints, reason} = data;
  const values: TransferRequestData = {
    ...data,
    amount: AMOUNT_AS_TEXT.includes(type) ? String(amount) : amount,
    payId: payId || undefined,
    constraints: constraints || undefined,
    reason: reason || undefined,
  };
  return Object.fromEntries(FIELDS[type].map(name => [name, values[name]])) as unknown as TransferRequestData;
};

const transfer = (type: TransferType, path: string) =>
  actWithResult<TransferRequestData, TransferResult>(path, data => toTransferBody(type, data));

export const cardToCardTransfer = transfer('cardToCard', 'transfers/cardToCard/doTransfer');
export const cardToDepositTransfer = transfer('cardToDeposit', 'transfers/cardToDeposit/doTransfer');
export const cardToIbanTransfer = transfer('cardToIban', 'transfers/cardToIban/doTransfer');
export const depositToDepositTransfer = transfer('depositToDeposit', 'transfers/depositToDeposit/doTransfer');
export const depositToCardTransfer = transfer('depositToCard', 'transfers/depositToCard/doTransfer');
export const depositToIbanAchTransfer = transfer(
  'depositToIbanAch',
  'transfers/depositToIban/ach/doTransfer',
);
export const depositToIbanRtgsTransfer = transfer(
  'depositToIbanRtgs',
  'transfers/depositToIban/rtgs/doTransfer',
);
export const depositToIbanPolTransfer = transfer(
  'depositToIbanPol',
  'transfers/depositToIban/pol/doTransfer',
);

/** Calls off an ACH transfer that the bank hasn't carried out yet. */
export const achCancel = act<{referenceId: string}>('transfers/ach/cancel', ['referenceId']);
