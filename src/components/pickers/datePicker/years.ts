import type {CalendarType} from '../../../store/GlobalStore';
import {dayIn} from '../../../util/calendar';

export interface OfferedYears {
  /** A Gregorian year, whatever the calendar; this year when absent. */
  fromYear?: string | number | null;
  /** So many after this one. */
  yearsCount?: string | number | null;
}

const STANDARD_COUNT = 10;

const isGiven = (value: string | number | null | undefined): value is string | number =>
  value !== undefined && value !== null && value !== '';

/** The years to choose from; the one that the choice starts with is always among them. */
export const listYears = (
  calendar: CalendarType,
  {fromYear, yearsCount}: OfferedYears,
  startYear: number,
  today = new Date(),
): number[] => {
  const first = isGiven(fromYear) ? Number(fromYear) : today.getFullYear();
  const count = isGiven(yearsCount) ? Number(yearsCount) : STANDARD_COUNT;
  // A Jalali year begins in March: the first of February lies in the one that runs when the Gregorian year begins.
  const from = Math.min(dayIn(calendar, new Date(first, 1, 1)).year, startYear);
  const to = Math.max(dayIn(calendar, today).year + count, startYear);
  return Array.from({length: to - from + 1}, (_, index) => from + index);
};
