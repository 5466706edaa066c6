import type {CreditBillRecord, CreditTransactionRecord} from '../../../server/services/creditBills';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {
  asSent,
  code,
  currency,
  listOf,
  moment,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';

const amount = asSent(number);

/** Credit lines without a number are left out: every request needs it. */
export const readDossiers = listOf(
  record<CreditDossierRecord>(
    {dossierNumber: text, currency},
    {
      status: code(),
      totalFund: number,
      availableFund: number,
      defaultCard: record({pan: text}, {}),
      openDate: moment,
      expireDate: moment,
      automaticPaymentDepositNumber: text,
      cycleLength: code(),
      customer: record({}, {firstName: text, lastName: text}),
    },
  ),
);

/** What is owed; in the currency of the credit line if the bank doesn't name another. */
export interface Debt {
  amount: number;
  currency?: string;
}

export const readDebt = record<Debt>({amount: number}, {currency: text});

/**
 * The statements of a credit line in that currency. Those without an id are left out: they couldn't be opened.
 */
export const billsIn = (currencyOfDossier: string) =>
  listOf(
    record<CreditBillRecord>(
      {billId: asSent(text), currency: withDefault(text, currencyOfDossier)},
      {
        startCycleDate: moment,
        endCycleDate: moment,
        respiteDate: moment,
        amount,
        preDebitAmount: amount,
        feePaidAmount: amount,
        withdrawableAmount: amount,
        fees: listOf(record({amount}, {type: code()})),
        clearingStatus: code(),
        cycleStatus: code(),
        loanNumber: text,
      },
    ),
  );

/** The transactions of a statement in that currency. */
export const transactionsIn = (currencyOfBill: string) =>
  listOf(
    record<CreditTransactionRecord>(
      {currency: withDefault(text, currencyOfBill)},
      {
        processingCode: code(),
        amount,
        date: moment,
        fee: amount,
        referenceNumber: reference,
        traceNumber: reference,
      },
    ),
  );
