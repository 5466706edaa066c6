import type {CalendarType} from '../../../store/GlobalStore';
import {dayIn} from '../../../util/calendar';

export interface OfferedYears {
  /** A Gregorian year in every calendar. Default: this year. */
  fromYear?: string | number | null;
  /** How many years after the current one are offered. */
  yearsCount?: string | number | null;
}

const STANDARD_COUNT = 10;

/** These values come from the bank's configuration, where they may be written as text. */
const read = (value: string | number | null | undefined): number | undefined => {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? undefined : number;
};

/** The years to choose from; the one that the choice starts with is always among them. */
export const listYears = (
  calendar: CalendarType,
  {fromYear, yearsCount}: OfferedYears,
  startYear: number,
  today = new Date(),
): number[] => {
  const first = read(fromYear) ?? today.getFullYear();
  const count = read(yearsCount) ?? STANDARD_COUNT;
  // A Jalali year begins in March. Of the two that overlap the first Gregorian year, 1 February gives the earlier one.
  const from = Math.min(dayIn(calendar, new Date(first, 1, 1)).year, startYear);
  const to = Math.max(dayIn(calendar, today).year + count, startYear);
  return Array.from({length: to - from + 1}, (_, index) => from + index);
};
