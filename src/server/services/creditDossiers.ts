/*
 * Finds credit dossiers, tells what is owed on one and pays it. The `dossierNumber` from the list
 * leads to the debt, to the payment and to the bills in `creditDossierBillList`. The preview
 * yields the constraints to be met, and their values travel with the payment in `constraints`.
 * Only the payment is a `change`, after which lists are loaded anew.
 */
import {change, readByGet, readByPost} from '../operation';
import type {Amount, MoneySum, ServerDate} from '../values';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

export type CreditDossierStatus =
  | 'GENERATED'
  | 'FEE_PAID'
  | 'APPROVED'
  | 'CARD_REQUESTED'
  | 'ACTIVE'
  | 'BLOCKED'
  | 'SETTLEMENT_REQUESTED'
  | 'CLOSED'
  | 'EXPIRED'
  | 'CONTRACT_ISSUED'
  | 'TEMPORARY_BLOCK';

export type DossierCycleLength =
  | 'INFINITE'
  | 'BETWEEN_1_79_DAYS'
  | 'WEEKLY'
  | 'TOW_WEEKLY'
  | 'FIFTEEN_DAYS'
  | 'MONTHLY'
  | 'THREE_MONTHLY'
  | 'SIX_MONTHLY'
  | 'YEARLY';

/** The credit line behind a credit card. The bank may leave out whatever isn't needed to ask for more. */
export interface CreditDossierRecord {
  dossierNumber: string;
  status?: CreditDossierStatus;
  currency: string;
  /**
   * The funds arrive as plain numbers without a currency of their own; read them with the
   * `currency` of the record.
   */
  totalFund?: number;
  availableFund?: number;
  defaultCard?: {pan: string};
  openDate?: ServerDate;
  expireDate?: ServerDate;
  /** The deposit from which the debt is paid by itself. */
  automaticPaymentDepositNumber?: string;
  cycleLength?: DossierCycleLength;
  customer?: {firstName?: string; lastName?: string};
}

interface Page {
  offset: number;
  length: number;
}

interface CreditDossierFilter extends Page {
  dossierNumber?: string;
  fromAvailableFund?: Amount;
  toAvailableFund?: Amount;
  status?: CreditDossierStatus;
  /**
   * These limits are `ServerDate` values, unlike those of the bill filter, which are strings of
   * milliseconds.
   */
  fromOpenDate?: ServerDate;
  toOpenDate?: ServerDate;
  fromExpireDate?: ServerDate;
  toExpireDate?: ServerDate;
}

export const creditDossierList = readByPost<
  CreditDossierFilter,
  {dossiers: CreditDossierRecord[]; totalRecordCount: number}
>('card/credit/dossierList', [
  'offset',
  'length',
  'dossierNumber',
  'fromAvailableFund',
  'toAvailableFund',
  'status',
  'fromOpenDate',
  'toOpenDate',
  'fromExpireDate',
  'toExpireDate',
]);

/** What is owed at the moment. */
export const getDebitDossier = readByGet<{dossierNumber: string}, MoneySum>('card/credit/debit', [
  'dossierNumber',
]);

/**
 * Needs no dossier number: it is asked with the amount and currency alone.
 */
export const creditDossierPayBillPreview = readByPost<
  {amount: Amount; currency: string},
  Pick<PreviewConstraints, 'constraints'>
>('card/credit/payBill/preview', ['amount', 'currency']);

/**
 * The flags and the optional fields must agree, which the type doesn't enforce. Paying 500 from a
 * chosen deposit takes `payAmount` 500, a `depositNumber` and both flags false. Paying everything
 * from the automatic deposit leaves both fields out and sets both flags to true.
 */
interface CreditDossierPayment {
  dossierNumber: string;
  /** Missing when the whole debt is paid. */
  payAmount?: Amount;
  /** Missing when the dossier's automatic-payment deposit pays. */
  depositNumber?: string;
  payFullSettlement: boolean;
  payFromAutomaticDeposit: boolean;
  constraints?: ConstraintsValues;
}

export const creditDossierPayBill = change<CreditDossierPayment>('card/credit/payBill/do', [
  'dossierNumber',
  'payAmount',
  'depositNumber',
  'payFullSettlement',
  'payFromAutomaticDeposit',
  'constraints',
]);
