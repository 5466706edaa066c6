import type {BillClearingStatus, BillCycleStatus} from '../../../server/services/creditBills';
import {dayAt} from '../../../util/dates';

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

export const toSentFilter = ({cycleStatus, clearingStatus, ...days}: BillFilter): BillFilter => ({
  cycleStatus,
  clearingStatus,
  fromStartCycleDate: firstMomentOf(days.fromStartCycleDate),
  toStartCycleDate: lastMomentOf(days.toStartCycleDate),
  fromEndCycleDate: firstMomentOf(days.fromEndCycleDate),
  toEndCycleDate: lastMomentOf(days.toEndCycleDate),
});
