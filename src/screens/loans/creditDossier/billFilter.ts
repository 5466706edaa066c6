import type {BillClearingStatus, BillCycleStatus} from '../../../server/services/creditBills';
import {dayAt} from '../../../util/dates';

type Day = 'fromStartCycleDate' | 'toStartCycleDate' | 'fromEndCycleDate' | 'toEndCycleDate';

/** Days as "2026-12-23". */
export type BillFilter = Partial<Record<Day, string>> & {
  cycleStatus?: BillCycleStatus;
  clearingStatus?: BillClearingStatus;
};

/** The bank counts a cycle's days from midnight in Greenwich. */
export const midnightOf = (day: string | undefined): string | undefined =>
  day ? String(Date.parse(day)) : undefined;

/** A transaction counts in the last second of that day too, where the customer is. */
export const lastMomentOf = (day: string | undefined): string | undefined =>
  dayAt(day, '23:59:59')?.getTime().toString();

export const toSentFilter = ({cycleStatus, clearingStatus, ...days}: BillFilter): BillFilter => ({
  cycleStatus,
  clearingStatus,
  fromStartCycleDate: midnightOf(days.fromStartCycleDate),
  toStartCycleDate: midnightOf(days.toStartCycleDate),
  fromEndCycleDate: midnightOf(days.fromEndCycleDate),
  toEndCycleDate: midnightOf(days.toEndCycleDate),
});
