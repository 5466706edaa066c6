import configuration from 'build/configuration';

/** In milliseconds. Don't add it to get the next day: when the clocks change, a day has 23 or 25 hours. */
export const DAY = 86_400_000;
const QUARTER = 900_000;

/** Converts a date from the server: an ISO 8601 text or milliseconds since 1970. */
export const resolveDate = (value: string | number | Date | null | undefined): Date => {
  if (value === null || value === undefined) return new Date(Number.NaN);
  if (typeof value !== 'string') return new Date(value);
  if (/^\d{10,}$/.test(value)) return new Date(Number(value));
  // A year of the Jalali calendar, which would be read as one of the Middle Ages.
  if (/^1[34]\d\d\D/.test(value)) return new Date(Number.NaN);
  // Not every JavaScript engine reads an offset without its colon, and phones read no slashes.
  const iso = value.replace(/^(\d{4})\/(\d\d)\/(\d\d)/, '$1-$2-$3');
  return new Date(iso.replace(/(T.*[+-]\d{2})(\d{2})$/, '$1:$2'));
};

/** A day or a moment as the bank sends it or a form holds it. */
type Written = string | number | readonly string[] | null | undefined;

let calendarAtBank: Intl.DateTimeFormat | undefined;

/** The day at the bank at that moment, such as "2026-12-23". */
const dayAtBank = (moment: number): string => {
  calendarAtBank ??= new Intl.DateTimeFormat('en-US', {
    timeZone: configuration.BANK_TIME_ZONE,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  });
  const parts = new Map(calendarAtBank.formatToParts(moment).map(({type, value}) => [type, value]));
  return `${parts.get('year')}-${parts.get('month')}-${parts.get('day')}`;
};

/**
 * The day at the bank for a date in writing. Without a time zone, it is the day that the text names. Undefined if it
 * can't be read.
 */
const writtenDay = (text: string): string | undefined => {
  const moment = resolveDate(text).getTime();
  if (Number.isNaN(moment)) return undefined;
  return /^\d{4}-\d{2}-\d{2}(?=$|T[^Z+-]*$)/.exec(text)?.[0] ?? dayAtBank(moment);
};

/** Whether only the day is known: the bank has sent no time, or midnight in UTC or at the bank. */
export const isDayAlone = (value: Written | Date): boolean => {
  if (value instanceof Date) return false;
  const text = String(value ?? '');
  const moment = resolveDate(text).getTime();
  // No day begins between the quarters of an hour. This spares long lists the slow look into the bank's calendar.
  if (Number.isNaN(moment) || moment % QUARTER !== 0 || /T[^Z+-]*$/.test(text)) return false;
  return moment % DAY === 0 || dayAtBank(moment) !== dayAtBank(moment - 1);
};

/**
 * For dates without a time, such as that of a cheque. Takes the day at the bank, whatever time is written with it, and
 * returns noon of the same day in the phone's time zone: so every phone shows the same day.
 */
export const resolveBankDay = (value: Written): Date =>
  new Date(`${writtenDay(String(value ?? ''))}T12:00:00`);

/** For events with a time. If the bank tells only the day, returns noon of that day in the phone's time zone. */
export const resolveDay = (value: Written | Date): Date => {
  if (value instanceof Date) return value;
  const text = String(value ?? '');
  return isDayAlone(text) ? resolveBankDay(text) : resolveDate(text);
};

/**
 * Whether something that is valid until `end` has expired. If only the day is known, it is valid until midnight at the
 * bank.
 */
export const hasEnded = (end: Written, now: Date): boolean => {
  const text = String(end ?? '');
  return isDayAlone(text) ? writtenDay(text)! < dayAtBank(now.getTime()) : resolveDate(text) < now;
};

const HOUR = 3_600_000;

/** When a day such as "2026-12-23" begins at the bank. */
const startAtBank = (day: string): number => {
  // No country is more than 14 hours ahead of UTC.
  let moment = Date.parse(day) - 14 * HOUR;
  // Phones are slow to look into the bank's calendar: go by hours first.
  while (dayAtBank(moment + HOUR) < day) moment += HOUR;
  while (dayAtBank(moment) < day) moment += QUARTER;
  return moment;
};

/**
 * The first and the last moment of a chosen day at the bank, to filter by dates without a time: `resolveBankDay` shows
 * the same day.
 */
export const bankDayAt = (day: string): [first: number, last: number] => {
  const first = startAtBank(day);
  // The longest day has 25 hours.
  return [first, startAtBank(dayAtBank(first + 26 * HOUR)) - 1];
};

/** A time on a chosen day such as "2026-12-23", in the phone's time zone; undefined if no day is chosen. */
export const dayAt = (day: string | undefined, time = '00:00:00'): Date | undefined =>
  day ? new Date(`${day}T${time}`) : undefined;

/** The day begins and ends in the phone's time zone. */
export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, 0, 0, 0);

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
