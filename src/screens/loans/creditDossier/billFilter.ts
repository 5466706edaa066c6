import type {BillClearingStatus, BillCycleStatus} from '../../../server/services/creditBills';
import {bankDayAt, dayAt} from '../../../util/dates';

type Day = 'fromStartCycleDate' | 'toStartCycleDate' | 'fromEndCycleDate' | 'toEndCycleDate';

/** Days as "2026-12-23". */
export type BillFilter = Partial<Record<Day, string>> & {
  cycleStatus?: BillCycleStatus;
  clearingStatus?: BillClearingStatus;
};

/** The start of the chosen day in the customer's time zone, in which the app shows dates. */
export const firstMomentOf = (day: string | undefined): string | undefined =>
  dayAt(day)?.getTime().toString();

export const lastMomentOf = (day: string | undefined): string | undefined =>
  dayAt(day, '23:59:59.999')?.getTime().toString();

/** Cycles begin and end with the days of the bank. */
const endsOf = (day: string | undefined): [first?: string, last?: string] =>
  day ? (bankDayAt(day).map(String) as [string, string]) : [];

export const toSentFilter = ({cycleStatus, clearingStatus, ...days}: BillFilter): BillFilter => ({
  cycleStatus,
  clearingStatus,
  fromStartCycleDate: endsOf(days.fromStartCycleDate)[0],
  toStartCycleDate: endsOf(days.toStartCycleDate)[1],
  fromEndCycleDate: endsOf(days.fromEndCycleDate)[0],
  toEndCycleDate: endsOf(days.toEndCycleDate)[1],
});
