import type {BillClearingStatus, BillCycleStatus} from '../../../server/services/creditBills';
import {dayAt} from '../../../util/dates';

type Day = 'fromStartCycleDate' | 'toStartCycleDate' | 'fromEndCycleDate' | 'toEndCycleDate';

/** Days as "2026-12-23". */
export type BillFilter = Partial<Record<Day, string>> & {
  cycleStatus?: BillCycleStatus;
  clearingStatus?: BillClearingStatus;
};

/** The bank counts a cycle's days from midnight in Greenwich. */
export const startOfDay = (day: string | undefined): string | undefined =>
  day ? String(Date.parse(day)) : undefined;

/** With the whole of that day where the customer is. */
export const endOfDay = (day: string | undefined): string | undefined =>
  dayAt(day, '23:59:59')?.getTime().toString();

export const toSentFilter = ({cycleStatus, clearingStatus, ...days}: BillFilter): BillFilter => ({
  cycleStatus,
  clearingStatus,
  fromStartCycleDate: startOfDay(days.fromStartCycleDate),
  toStartCycleDate: startOfDay(days.toStartCycleDate),
  fromEndCycleDate: startOfDay(days.fromEndCycleDate),
  toEndCycleDate: startOfDay(days.toEndCycleDate),
});
