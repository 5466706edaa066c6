import {jalaaliMonthLength, toGregorian, toJalaali} from 'jalaali-js';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType} from '../store/GlobalStore';

/** A day as a calendar writes it; months count from 1. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** The calendar that the customer has chosen, or else the default of this build. */
export const getCalendarType = (): string =>
  GlobalStore.get(KEYS.CURRENT_CALENDAR_TYPE) || GlobalStore.get(KEYS.DEFAULT_CALENDAR_TYPE) || '';

export const isJalali = (): boolean => getCalendarType().toLowerCase() === 'jalali';

export const gregorianDay = (date: Date): CalendarDay => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** The library can only convert dates in these years. */
const hasJalaliYear = (gregorianYear: number): boolean => gregorianYear > 621 && gregorianYear < 3798;

const isJalaliYear = (year: number): boolean => hasJalaliYear(year + 621);

export const jalaliDay = (date: Date): CalendarDay => {
  const gregorian = gregorianDay(date);
  // Some records are valid "until the year 9999": show such a date in the Gregorian calendar.
  if (!hasJalaliYear(gregorian.year)) return gregorian;
  const {jy, jm, jd} = toJalaali(gregorian.year, gregorian.month, gregorian.day);
  return {year: jy, month: jm, day: jd};
};

export const dayIn = (calendar: CalendarType, date: Date): CalendarDay =>
  calendar === 'jalali' ? jalaliDay(date) : gregorianDay(date);

/** The opposite of `dayIn`: noon of that day in the phone's time zone. */
export const noonOf = (calendar: CalendarType, {year, month, day}: CalendarDay): Date => {
  if (calendar === 'gregorian' || !isJalaliYear(year)) return new Date(year, month - 1, day, 12);
  const {gy, gm, gd} = toGregorian(year, month, day);
  return new Date(gy, gm - 1, gd, 12);
};

export const getMonthLength = (calendar: CalendarType, year: number, month: number): number =>
  calendar === 'jalali' && isJalaliYear(year)
    ? jalaaliMonthLength(year, month)
    : new Date(year, month, 0).getDate();
