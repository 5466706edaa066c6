import type {CalendarType} from '../../store/GlobalStore';
import {dayIn, getMonthLength, isJalali, noonOf, type CalendarDay} from '../../util/calendar';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {endOfDay, startOfDay} from '../../util/dates';

/** A month of the customer's calendar. */
export type Month = Pick<CalendarDay, 'year' | 'month'>;

const calendar = (): CalendarType => (isJalali() ? 'jalali' : 'gregorian');

export const monthOf = (date: Date): Month => {
  const {year, month} = dayIn(calendar(), date);
  return {year, month};
};

export const isSameMonth = (one: Month, other: Month): boolean =>
  one.year === other.year && one.month === other.month;

/** The year up to this month, the oldest first. */
export const lastTwelveMonths = ({year, month}: Month): Month[] =>
  Array.from({length: 12}, (_, index) => {
    const each = month + index + 1;
    return each > 12 ? {year, month: each - 12} : {year: year - 1, month: each};
  });

const dayOf = (month: Month, day: number): Date => noonOf(calendar(), {...month, day});

/** The first and the last moment of the month, in the phone's time zone. */
export const boundsOf = (month: Month): {fromDate: number; toDate: number} => ({
  fromDate: startOfDay(dayOf(month, 1)).getTime(),
  toDate: endOfDay(dayOf(month, getMonthLength(calendar(), month.year, month.month))).getTime(),
});

export const nameOfMonth = (month: Month): string => toLocaleDate(dayOf(month, 1), Formats.MONTH_NAME);
