import {toJalaali} from 'jalaali-js';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

/** A day as a calendar writes it; months count from 1. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** The customer's choice, as stored; without one, the build's. */
export const getCalendarType = (): string =>
  GlobalStore.get(KEYS.CURRENT_CALENDAR_TYPE) || GlobalStore.get(KEYS.DEFAULT_CALENDAR_TYPE) || '';

export const isJalali = (): boolean => getCalendarType().toLowerCase() === 'jalali';

export const gregorianDay = (date: Date): CalendarDay => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** The leap years of others are not known. */
const hasJalaliYear = (gregorianYear: number): boolean => gregorianYear > 621 && gregorianYear < 3798;

export const jalaliDay = (date: Date): CalendarDay => {
  const gregorian = gregorianDay(date);
  // Some records end "in the year 9999": such a day stays readable.
  if (!hasJalaliYear(gregorian.year)) return gregorian;
  const {jy, jm, jd} = toJalaali(gregorian.year, gregorian.month, gregorian.day);
  return {year: jy, month: jm, day: jd};
};
