import configuration from 'build/configuration';
import {jalaaliMonthLength, toGregorian} from 'jalaali-js';
import type {ServerDate} from '../../server/values';
import {gregorianDay, jalaliDay} from '../../util/calendar';
import {toGregorianDate, toJalaliDate, toLocaleDate} from '../../util/dateFormats';
import {resolveBankDay} from '../../util/dates';

/** Two digits each, as they are printed on a card; requests carry them like this. */
export interface CardExpiry {
  year: string;
  month: string;
}

/** The calendar in which expiry dates are printed on cards. It doesn't depend on the customer's settings. */
const printedCalendar = (): string => {
  const {DEFAULT_CALENDAR, CARD_EXPIRY_CALENDAR = DEFAULT_CALENDAR}: Record<string, string> = configuration;
  return CARD_EXPIRY_CALENDAR ?? '';
};

const isPrintedInJalali = (): boolean => printedCalendar().toLowerCase() === 'jalali';

/** Year and month are empty if the date is missing. */
export const toCardExpiry = (value: ServerDate | null | undefined): CardExpiry => {
  const date = resolveBankDay(value);
  const format = isPrintedInJalali() ? toJalaliDate : toGregorianDate;
  return {year: format(date, 'YY'), month: format(date, 'MM')};
};

/** The year nearest to this one that ends in the two digits. */
const fullYear = (twoDigits: number, thisYear: number): number =>
  twoDigits + Math.round((thisYear - twoDigits) / 100) * 100;

/** The last day on which the card is valid: the end of its month. */
const lastDay = ({year, month}: CardExpiry): Date => {
  const today = new Date();
  if (!isPrintedInJalali())
    return new Date(fullYear(Number(year), gregorianDay(today).year), Number(month), 0);
  const jalaliYear = fullYear(Number(year), jalaliDay(today).year);
  const {gy, gm, gd} = toGregorian(jalaliYear, Number(month), jalaaliMonthLength(jalaliYear, Number(month)));
  return new Date(gy, gm - 1, gd);
};

/** The expiry in the customer's own calendar: for showing only, never for a request. */
export const expiryForDisplay = (expiry: CardExpiry): CardExpiry => {
  if (!/^\d\d$/.test(expiry.year) || !/^(0[1-9]|1[0-2])$/.test(expiry.month)) return expiry;
  const date = lastDay(expiry);
  return {year: toLocaleDate(date, 'YY'), month: toLocaleDate(date, 'MM')};
};
