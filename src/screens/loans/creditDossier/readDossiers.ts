import type {CreditBillRecord, CreditTransactionRecord} from '../../../server/services/creditBills';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import type {MoneySum} from '../../../server/values';
import {asSent, code, currency, listOf, moment, number, record, text} from '../../../util/readers';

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

export const readDebit = record<MoneySum>({amount: number, currency}, {});

/** Statements without an id are left out: they couldn't be opened. */
export const readBills = listOf(
  record<CreditBillRecord>(
    {billId: asSent(text), currency},
    {
      startCycleDate: moment,
      endCycleDate: moment,
      respiteDate: moment,
      amount,
      preDebitAmount: amount,
      feePaidAmount: amount,
      payedAmount: amount,
      withdrawableAmount: amount,
      fees: listOf(record({amount}, {type: code()})),
      clearingStatus: code(),
      cycleStatus: code(),
      loanNumber: text,
    },
  ),
);

export const readTransactions = listOf(
  record<CreditTransactionRecord>(
    {currency},
    {processingCode: code(), amount, date: moment, fee: amount, referenceNumber: text, traceNumber: text},
  ),
);
