import type {BillClearingStatus, BillCycleStatus} from '../../../server/services/creditBills';
import {dayAt} from '../../../util/dates';

type Day = 'fromStartCycleDate' | 'toStartCycleDate' | 'fromEndCycleDate' | 'toEndCycleDate';

/** Days as "2026-12-23". */
export type BillFilter = Partial<Record<Day, string>> & {
  cycleStatus?: BillCycleStatus;
  clearingStatus?: BillClearingStatus;
};

/** A chosen day is the whole day where the customer is, as it is shown. */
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
