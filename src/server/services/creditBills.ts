/*
 * Reads the history of a credit dossier in two steps: first its bills, then the transactions of
 * one bill. A `dossierNumber` selects the bills, and the `billId` of a record found there selects
 * the transactions. Both requests are paged and share the same page fields. They only read, and
 * keep no state here between calls.
 */
import {readByPost} from '../operation';
import type {Amount, ServerDate} from '../values';

/**
 * Serves both as a field of a bill and as a filter. It is independent of the clearing status: the
 * types allow a bill that is 'CLOSE' and still 'NO_SETTLED'.
 */
export type BillCycleStatus =
  | 'CLOSE'
  | 'OPEN'
  | 'CLOSE_OUT_OF_BALANCE'
  | 'CLOSE_IN_BALANCE'
  | 'CLOSE_MANUALLY_IN_BALANCE'
  | 'CLOSE_BATCH_ID_CONFLICT'
  | 'ISSUE_STATEMENT'
  | 'OPEN_LOAN'
  | 'TRANSFER_TO_NEXT'
  | 'STORE'
  | 'OPEN_LOAN_FOR_ORIGINAL_AMOUNT'
  | 'CLOSE_SUSPENDED';

export type BillClearingStatus =
  | 'FULL_SETTLED'
  | 'PARTIAL_SETTLED'
  | 'NO_SETTLED'
  | 'FULL_SETTLED_STF'
  | 'SETTLED_BY_LOAN'
  | 'FULL_SETTLED_IN_NEXT_CYCLE'
  | 'SETTLED_BY_SUSPENDING';

/**
 * These aren't the processing codes of transactions, though some strings occur in both. Here it is
 * 'GOOD_AND_SERVICE', there 'GOODS_AND_SERVICE', so a label table for one doesn't fit the other.
 */
type CreditFeeType =
  | 'TRANSACTION'
  | 'TRANSACTION_PROCESSING'
  | 'SURCHARGE'
  | 'SUSPEND_PAY_LATEN'
  | 'STAMP_TAX'
  | 'UNUSED_CREDIT'
  | 'TRANSFER_TO_NEXT'
  | 'RETURN'
  | 'GOOD_AND_SERVICE'
  | 'CASH'
  | 'YEARLY'
  | 'CARD_ISSUE'
  | 'UN_BLOCK'
  | 'UN_REVOKE'
  | 'CHANGES'
  | 'BILLING'
  | 'BILL_TYPE'
  | 'PAY_LATEN'
  | 'INSURANCE';

/** The statement of one billing cycle of a credit dossier. The bank may leave out whatever isn't needed to ask for more. */
export interface CreditBillRecord {
  /**
   * May be a number or a string, and 12 === '12' is false, so convert both sides before comparing
   * ids.
   */
  billId: number | string;
  startCycleDate?: ServerDate;
  endCycleDate?: ServerDate;
  /** The last day to pay. */
  respiteDate?: ServerDate;
  amount?: Amount;
  currency: string;
  /** Carried over from earlier cycles. */
  preDebitAmount?: Amount;
  /** Paid against the cycle's penalties and fees. */
  feePaidAmount?: Amount;
  withdrawableAmount?: Amount;
  /**
   * The type of a fee may be missing but its amount may not: a sum can use every entry, while a
   * list needs a label for the unnamed ones.
   */
  fees?: {type?: CreditFeeType; amount: Amount}[];
  clearingStatus?: BillClearingStatus;
  cycleStatus?: BillCycleStatus;
  /** The loan tied to the bill, if there is one. */
  loanNumber?: string;
}

interface Page {
  offset: number;
  length: number;
  showTotalCount?: boolean;
}

/** The dates are milliseconds since 1970. */
interface CreditBillFilter extends Page {
  dossierNumber: string;
  fromStartCycleDate?: string;
  toStartCycleDate?: string;
  fromEndCycleDate?: string;
  toEndCycleDate?: string;
  cycleStatus?: BillCycleStatus;
  clearingStatus?: BillClearingStatus;
}

/**
 * Names every field of the filter, page fields included, so a new filter field belongs in both
 * places. The total is `totalRecordCount` here but `totalRecord` for transactions, which matters
 * to paging code shared by the two.
 */
export const creditDossierBillList = readByPost<
  CreditBillFilter,
  {bills: CreditBillRecord[]; totalRecordCount: number}
>('card/credit/billList', [
  'offset',
  'length',
  'dossierNumber',
  'fromStartCycleDate',
  'toStartCycleDate',
  'fromEndCycleDate',
  'toEndCycleDate',
  'cycleStatus',
  'clearingStatus',
  'showTotalCount',
]);

export type ProcessingCode =
  | 'GOODS_AND_SERVICE'
  | 'CASH'
  | 'BILL_PAYMENT'
  | 'RETURNS'
  | 'DEPOSITS'
  | 'DEPOSIT_CONFIRM'
  | 'RETRACT_CONFIRM'
  | 'AVAILABLE_FUNDS_INQUIRY'
  | 'BALANCE_INQUIRY'
  | 'BILL_INQUIRY'
  | 'ACCOUNT_CHEQUE_INQUIRY'
  | 'CUSTOMER_PAN_INQUIRY'
  | 'CUSTOMER_DEPOSIT_INQUIRY'
  | 'BILL'
  | 'ACCOUNT_LIST_INQUIRY'
  | 'MIN_BILL'
  | 'TRANSFER'
  | 'TRANSFER_FROM'
  | 'TRANSFER_TO'
  | 'TRANSFER_TO_PAN'
  | 'PAYMENT'
  | 'GENERAL'
  | 'CHARGE_BACK'
  | 'CARD_CAPTURED'
  | 'CHANGE_PIN_2'
  | 'AMBIGUOUS'
  | 'UN_BLOCK'
  | 'ATM_REPLENISH'
  | 'ATM_BALANCE'
  | 'SUPERVISOR_BALANCE'
  | 'MERCHANT_BALANCE'
  | 'MERCHANT_RESET'
  | 'CHANGE_FLOOR'
  | 'CHARGE'
  | 'CHANGE_PIN'
  | 'CARD_AND_PIN_VERIFICATION'
  | 'RETRACT';

export interface CreditTransactionRecord {
  processingCode?: ProcessingCode;
  amount?: Amount;
  /** The currency of the amount and of the fee. */
  currency: string;
  date?: ServerDate;
  fee?: Amount;
  referenceNumber?: string;
  traceNumber?: string;
}

/** The dates are milliseconds since 1970. */
interface CreditTransactionFilter extends Page {
  cif?: string;
  /**
   * Tied to the type of the record's id, so an id from the bill list can be passed on as it is.
   */
  billId: CreditBillRecord['billId'];
  fromDate?: string;
  toDate?: string;
  fromAmount?: string;
  toAmount?: string;
  /**
   * Takes several codes at once, whereas the bill filter takes a single value for each status.
   */
  processingCodes?: ProcessingCode[];
}

export const billTransactionList = readByPost<
  CreditTransactionFilter,
  {transactions: CreditTransactionRecord[]; totalRecord: number}
>('card/credit/billTransactionList', [
  'offset',
  'length',
  'cif',
  'billId',
  'fromDate',
  'toDate',
  'fromAmount',
  'toAmount',
  'processingCodes',
  'showTotalCount',
]);
