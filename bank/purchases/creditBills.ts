/*
 * Works out the debt and the monthly bills of a credit line from its transactions alone; no
 * balance is kept that could disagree with them. `payOff` adds a payment with negative units, so
 * `debtOf` falls without further bookkeeping. `billsOf` cuts the time since the opening into
 * cycles and asks `debtOf` for the debt at their borders. The list has to stay newest first.
 */
import type {CreditBillRecord} from '../../src/server/services/creditBills';
import type {CreditDossier, CreditTransaction} from '../Customer';
import {DAY} from '../days';
import type {Payment} from '../Payments';

/** Days that the customer has to pay a bill. */
const RESPITE = 10;

interface CreditBill extends CreditBillRecord {
  startCycleDate: number;
  endCycleDate: number;
  transactions: CreditTransaction[];
}

const sum = (transactions: CreditTransaction[], part: (transaction: CreditTransaction) => number): number =>
  transactions.reduce((total, transaction) => total + part(transaction), 0);

const costOf = ({units, fee}: CreditTransaction): number => units + fee;

/** What is owed now, or was owed at `time`. */
export const debtOf = ({transactions}: CreditDossier, time = Infinity): number =>
  Math.max(
    sum(
      transactions.filter(({date}) => date < time),
      costOf,
    ),
    0,
  );

/** The amount last paid. A payment of the whole debt that is sent again, after a lost answer, is recognised by it. */
export const lastPayment = ({transactions}: CreditDossier): number =>
  -(transactions.find(({processingCode}) => processingCode === 'PAYMENT')?.units ?? 0);

/**
 * Goes to the front, because `lastPayment` takes the first payment that it finds.
 */
export const payOff = ({transactions}: CreditDossier, {date, units, reference}: Payment): void =>
  void transactions.unshift({processingCode: 'PAYMENT', date, units: -units, fee: 0, reference});

const startsOfCycles = ({opened}: CreditDossier): number[] => {
  const starts: number[] = [];
  // The loop moves `start` itself, so a copy is set to midnight. Opened on 15 March and read on 20
  // May, a credit line gets cycles from 15 March, 15 April and 15 May.
  for (const start = new Date(opened); start.getTime() < Date.now(); start.setMonth(start.getMonth() + 1))
    starts.push(new Date(start).setHours(0, 0, 0, 0));
  return starts;
};

/** A bill for each month, the newest first; the last one is still open. */
export const billsOf = (dossier: CreditDossier): CreditBill[] => {
  const starts = startsOfCycles(dossier);
  return starts
    .map((startCycleDate, index): CreditBill => {
      const next = starts[index + 1];
      // Ends one millisecond before the next cycle, so that no transaction falls into two bills.
      // The open cycle has no next one and gets a month from its own start.
      const endCycleDate =
        (next ?? new Date(startCycleDate).setMonth(new Date(startCycleDate).getMonth() + 1)) - 1;
      const transactions = dossier.transactions.filter(
        ({date}) => date >= startCycleDate && date <= endCycleDate,
      );
      // Payments have negative units and drop out here: `amount` is what the cycle cost, whatever
      // has been paid since.
      const spent = transactions.filter(({units}) => units > 0);
      const fees = sum(spent, ({fee}) => fee);
      // `debtOf` leaves out the given moment itself, so one millisecond is added to include the
      // very end of the cycle.
      const owed = debtOf(dossier, endCycleDate + 1);
      // Numbered from the oldest cycle, so a bill keeps its id when newer ones follow: the third
      // always ends in 003.
      return {
        billId: `${dossier.number}${String(index + 1).padStart(3, '0')}`,
        startCycleDate,
        endCycleDate,
        respiteDate: endCycleDate + RESPITE * DAY,
        amount: sum(spent, costOf),
        currency: 'IRR',
        preDebitAmount: debtOf(dossier, startCycleDate),
        feePaidAmount: owed === 0 ? fees : 0,
        withdrawableAmount: dossier.totalFund - owed,
        fees: fees > 0 ? [{type: 'CASH', amount: fees}] : [],
        clearingStatus: owed === 0 ? 'FULL_SETTLED' : next ? 'PARTIAL_SETTLED' : 'NO_SETTLED',
        cycleStatus: next ? 'CLOSE' : 'OPEN',
        transactions,
      };
    })
    .reverse();
};
