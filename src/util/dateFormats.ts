import {textOfCode} from '../i18n/i18n';
import {gregorianDay, isJalali, jalaliDay, type CalendarDay} from './calendar';
import {isDayAlone, resolveBankDay, resolveDay} from './dates';

/** The letters that stand for a part of a date, and the formats built from them. */
export const Formats = {
  FULL_YEAR: 'YYYY',
  YEAR: 'YY',
  FULL_MONTH: 'MM',
  MONTH: 'M',
  FULL_DAY: 'DD',
  DAY: 'D',
  HOUR: 'H',
  MINUTE: 'I',
  SECOND: 'S',
  WEEK_DAY: 'W',
  MONTH_NAME: 'A',
  fullDate: 'W D A YYYY - H:I:S',
  fullDate2: 'W D A - H:I',
  fullDate3: 'YYYY-MM-DDTH:I:S',
  simpleDate: 'DD A YYYY',
  simpleDate2: 'D A YYYY',
  simpleDate3: 'W D A YYYY',
  simpleDate4: 'YY/MM/DD',
  simpleDateAndTime: 'D,M,YY - H:I',
  simpleDateAndTime2: 'D A YY - H:I:S',
  fullTime: 'H:I:S',
  simpleTime: 'H:I',
} as const;

const WEEK_DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const MONTHS = {
  'months.toGregorianDate': [
    ...['january', 'february', 'march', 'april', 'may', 'june'],
    ...['july', 'august', 'september', 'october', 'november', 'december'],
  ],
  'months.toJalaliDate': [
    ...['farvardin', 'ordibehesht', 'khordad', 'tir', 'mordad', 'shahrivar'],
    ...['mehr', 'aban', 'azar', 'dey', 'bahman', 'esfand'],
  ],
};

const TOKENS = /YYYY|YY|MM|M|DD|D|H|I|S|W|A/g;
/** These are replaced everywhere in a format, the others only where they occur first. */
const REPEATED = new Set(['YYYY', 'YY', 'MM', 'DD']);

const twoDigits = (value: number): string => String(value).padStart(2, '0');

const formatDay = (
  date: Date,
  {year, month, day}: CalendarDay,
  months: keyof typeof MONTHS,
  format: string,
): string => {
  if (Number.isNaN(date.getTime())) return '';
  const parts: Record<string, () => string> = {
    YYYY: () => String(year),
    YY: () => twoDigits(year % 100),
    MM: () => twoDigits(month),
    M: () => String(month),
    DD: () => twoDigits(day),
    D: () => String(day),
    H: () => twoDigits(date.getHours()),
    I: () => twoDigits(date.getMinutes()),
    S: () => twoDigits(date.getSeconds()),
    W: () => textOfCode('weekDays', WEEK_DAYS[date.getDay()]),
    A: () => textOfCode(months, MONTHS[months][month - 1]),
  };
  const used = new Set<string>();
  return format.replace(TOKENS, token => {
    if (used.has(token)) return token;
    if (!REPEATED.has(token)) used.add(token);
    return parts[token]?.() ?? token;
  });
};

/** Writes ASCII digits. To show the date, pass it through `localizeNumbers`. */
export const toGregorianDate = (date: Date, format: string): string =>
  formatDay(date, gregorianDay(date), 'months.toGregorianDate', format);

export const toJalaliDate = (date: Date, format: string = Formats.fullDate): string =>
  formatDay(date, jalaliDay(date), 'months.toJalaliDate', format);

/** The date in the customer's calendar. */
export const toLocaleDate = (date: Date, format: string): string =>
  isJalali() ? toJalaliDate(date, format) : toGregorianDate(date, format);

type Moment = Parameters<typeof resolveDay>[0];

const TIME_IN_FORMAT = /[ -]*H:I(:S)?/;

/**
 * When something happened, in the customer's calendar; "-" when the bank hasn't told it. If it has told only the day,
 * the time is left out.
 */
export const dateOf = (moment: Moment, format: string): string =>
  toLocaleDate(resolveDay(moment), isDayAlone(moment) ? format.replace(TIME_IN_FORMAT, '') : format) || '-';

/** On which day something happened. */
export const dayWhen = (moment: Moment): string => dateOf(moment, Formats.simpleDate2);

/** For dates without a time, such as that of a cheque: the day at the bank, in whichever time zone the phone is. */
export const dayOf = (
  day: Parameters<typeof resolveBankDay>[0],
  format: string = Formats.simpleDate2,
): string => dateOf(resolveBankDay(day), format);

export const dayAndTimeOf = (moment: Moment): string =>
  dateOf(moment, `${Formats.simpleDate2} - ${Formats.simpleTime}`);
