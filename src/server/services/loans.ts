import {change, changeWithResult, readByPost} from '../operation';
import type {Amount, ServerDate} from '../values';
import type {CardSecrets} from './cards';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

export type LoanStatus =
  | 'UNPAID'
  | 'PAID_INCOMPLETE'
  | 'ACTIVE'
  | 'DOUBTFUL_RECEIPT'
  | 'SETTLEMENT_READY'
  | 'FREE'
  | 'SUSPEND'
  | 'SARRESID_GOZASHTE'
  | 'OTHER';

/** The kinds of contract. */
export type LoanType =
  | 'MOZAREBE'
  | 'MOSHAREKATE_MADANI'
  | 'MOSHAREKATE_HOGHOGHY'
  | 'FOROOSHE_AGHSATY'
  | 'EJARE_BE_SHARTE_TAMLIK'
  | 'SALAF'
  | 'JOALE'
  | 'SARMAYEGOZARIE_MOSTAGHIM'
  | 'GHARZOLHASANE'
  | 'ZEMAN'
  | 'KHARIDE_DEYN'
  | 'MOZARE_EH'
  | 'MOSAGHAT'
  | 'KHADAMATE_ETEBARY'
  | 'MOZAREBE_AAM'
  | 'MOSHAREKAT_AAM'
  | 'ESTESNA'
  | 'MORABE';

/** The bank may leave out whatever isn't needed to ask for more. */
export interface LoanRecord {
  loanNumber: string;
  type?: LoanType;
  status?: LoanStatus;
  currency?: string;
  amount?: number;
  /** What is still owed; its sign has no meaning. */
  reminder?: number;
  /** How many instalments it has. */
  payCount?: number;
  beginDate?: ServerDate;
  endDate?: ServerDate;
  payable?: boolean;
  hasDetail?: boolean;
  branch?: {code: string};
}

interface LoanFilter {
  statuses?: LoanStatus[];
  type?: LoanType;
  branchCode?: string;
  currency?: string;
  title?: string;
  loanNumber?: string;
  payable?: boolean;
  offset: number;
  length: number;
}

export const loanList = readByPost<LoanFilter, {contracts: LoanRecord[]; totalRecordCount: number}>(
  'loan/list',
  ['statuses', 'type', 'branchCode', 'currency', 'title', 'loanNumber', 'payable', 'offset', 'length'],
);

export type InstalmentPayStatus = 'PAID' | 'NOT_PAID_BEFORE_MATURITY' | 'NOT_PAID_AFTER_MATURITY' | 'UNKNOWN';

export interface LoanInstalment {
  /** When it is due. */
  payDate?: ServerDate;
  unpaid?: number;
  paid?: number;
  penalty?: number;
  /** Below zero before it is due. */
  delayDayCount?: number;
  status?: InstalmentPayStatus;
}

export interface InstalmentSum {
  totalAmount?: number;
  count?: number;
}

/** A loan with one page of its instalments. */
export interface LoanDetails {
  rows: LoanInstalment[];
  totalRecordCount?: number;
  paid?: InstalmentSum;
  unpaid?: InstalmentSum;
  /** Due and not paid. */
  maturedUnpaid?: InstalmentSum;
  /** Granted when the loan is settled. */
  discount?: number;
  /** Settles the loan. */
  payAmountForFreeCreditFile?: number;
  penalty?: number;
  totalPaidPenaltyAmount?: number;
  /** The central bank's number of the loan. */
  CBLoanNumber?: string;
  /** The deposit from which the bank collects the instalments by itself. */
  automaticPaymentDepositNumber?: string;
  currency?: string;
}

interface LoanDetailsRequest {
  loanNumber: string;
  CBLoanNumber?: string;
  payStatus?: InstalmentPayStatus;
  offset: number;
  length: number;
}

export const loanDetails = readByPost<LoanDetailsRequest, LoanDetails>('loan/details', [
  'loanNumber',
  'CBLoanNumber',
  'payStatus',
  'offset',
  'length',
]);

interface LoanPayment {
  loanNumber: string;
  amount: Amount;
}

export const loanConstraints = readByPost<LoanPayment>('loan/constraints', ['loanNumber', 'amount']);

export interface LoanCardPreview {
  twoPhaseReferenceCode: string;
  payIdStatus?: 'REQUIRED' | 'OPTIONAL';
  bankName?: string;
}

export const loanCardPreview = readByPost<LoanPayment, LoanCardPreview>('loan/card/preview', [
  'amount',
  'loanNumber',
]);

export interface LoanPaymentResult {
  amount: Amount;
  currency: string;
  referenceNumber: string;
  date?: ServerDate;
}

export interface LoanCardPaymentResult extends LoanPaymentResult {
  source: {pan: string};
  destination: {loanNumber: string};
}

export const loanCardPay = changeWithResult<
  LoanPayment & CardSecrets & {twoPhaseReferenceCode?: string; payId?: string},
  LoanCardPaymentResult
>(
  'loan/card/pay',
  ({pan, pin, cvv2, expirationDate = null, amount, loanNumber, twoPhaseReferenceCode, payId}) => ({
    pan,
    pin,
    cvv2,
    expirationDate,
    amount,
    loanNumber,
    twoPhaseReferenceCode,
    payId,
  }),
);

export const loanDepositPreview = readByPost<LoanPayment, PreviewConstraints>('loan/deposit/preview', [
  'amount',
  'loanNumber',
]);

export const loanDepositPay = changeWithResult<
  LoanPayment & {depositNumber: string; constraints?: ConstraintsValues},
  LoanPaymentResult
>('loan/deposit/pay', ['amount', 'loanNumber', 'depositNumber', 'constraints']);

/** Without a deposit the bank no longer collects the instalments by itself. */
export const changeLoanAutoPaymentDeposit = change<{loanNumber: string; depositNumber?: string}>(
  'loan/changeAutoPaymentDeposit',
  ['loanNumber', 'depositNumber'],
);
