/*
 * Turns untyped answers about loans into typed records. Readers for a sum and an instalment are
 * built into the one for a loan's details. The functions at the end run a reader and pass its
 * result through `requireAnswer`, so unreadable details throw instead of reaching the caller. The
 * card preview and the payment result are exported as plain readers, without that check.
 */
import {requireAnswer} from '../../server/errors';
import type {
  InstalmentSum,
  LoanCardPreview,
  LoanDetails,
  LoanInstalment,
  LoanPaymentResult,
  LoanRecord,
} from '../../server/services/loans';
import {
  asSent,
  code,
  flag,
  listOf,
  moment,
  notZero,
  number,
  oneOf,
  record,
  reference,
  text,
} from '../../util/readers';

/** Leaves out loans without a number, which could be neither paid nor asked about. */
const readContracts = listOf(
  record<LoanRecord>(
    {loanNumber: text},
    {
      type: code(),
      status: code(),
      currency: text,
      amount: number,
      reminder: number,
      payCount: number,
      beginDate: moment,
      endDate: moment,
      payable: flag,
      hasDetail: flag,
      branch: record({code: text}, {}),
    },
  ),
);

const sum = record<InstalmentSum>({}, {totalAmount: number, count: number});

/**
 * Nothing is required here, so an instalment whose `unpaid` can't be read stays in the list
 * without it, rather than vanishing from the loan.
 */
const readInstalment = record<LoanInstalment>(
  {},
  {payDate: moment, unpaid: number, paid: number, penalty: number, delayDayCount: number, status: code()},
);

/**
 * `rows` is the one required field, yet {penalty: 3} is read as {rows: [], penalty: 3}.
 */
const readDetails = record<LoanDetails>(
  {rows: listOf(readInstalment)},
  {
    totalRecordCount: number,
    paid: sum,
    unpaid: sum,
    maturedUnpaid: sum,
    discount: number,
    payAmountForFreeCreditFile: number,
    penalty: number,
    totalPaidPenaltyAmount: number,
    CBLoanNumber: text,
    automaticPaymentDepositNumber: text,
    currency: text,
  },
);

export const readCardPreview = record<Partial<LoanCardPreview>>(
  {},
  {twoPhaseReferenceCode: asSent(text), payIdStatus: oneOf('REQUIRED', 'OPTIONAL'), bankName: text},
);

/** Every field may be missing: the caller knows the amount and the currency from its request. */
export const readPaid = record<Partial<LoanPaymentResult>>(
  {},
  {amount: notZero(asSent(number)), currency: text, referenceNumber: reference, date: notZero(moment)},
);

export const readLoans = (contracts: unknown): LoanRecord[] => requireAnswer(readContracts(contracts));
export const readLoanDetails = (details: unknown): LoanDetails => requireAnswer(readDetails(details));
