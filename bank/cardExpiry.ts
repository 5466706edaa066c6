import {jalaaliMonthLength, toGregorian, toJalaali} from 'jalaali-js';

/** The last day of a month so many years from now, as the country's calendar counts months. */
export const expiryIn = (years: number, month: number): Date => {
  const year = toJalaali(new Date()).jy + years;
  const {gy, gm, gd} = toGregorian(year, month, jalaaliMonthLength(year, month));
  return new Date(gy, gm - 1, gd);
};

/** What is printed on the card, and what the app sends: two digits of the year, two of the month. */
export const printedExpiry = (expires: Date): string => {
  const {jy, jm} = toJalaali(expires);
  return [jy % 100, jm].map(part => String(part).padStart(2, '0')).join('');
};
