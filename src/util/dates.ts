import configuration from 'build/configuration';

/** In milliseconds. One on which the clocks change is an hour shorter or longer. */
export const DAY = 86_400_000;

/** The point in time that a date of the server denotes: an ISO 8601 text or milliseconds since 1970. */
export const resolveDate = (value: string | number | Date | null | undefined): Date => {
  if (value === null || value === undefined) return new Date(Number.NaN);
  if (typeof value !== 'string') return new Date(value);
  if (/^\d{10,}$/.test(value)) return new Date(Number(value));
  // Not every JavaScript engine reads an offset without its colon.
  return new Date(value.replace(/(T.*[+-]\d{2})(\d{2})$/, '$1:$2'));
};

/** What the bank writes for a day or a moment, or what a form holds of it. */
type Written = string | number | readonly string[] | null | undefined;

let calendarAtBank: Intl.DateTimeFormat | undefined;

/** Which day it is at the bank, such as "2026-12-23". */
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

/** The same of something written; without a time zone, it names its day itself. Nothing when it can't be read. */
const writtenDay = (text: string): string | undefined => {
  const moment = resolveDate(text).getTime();
  if (Number.isNaN(moment)) return undefined;
  return /^\d{4}-\d{2}-\d{2}(?=$|T[^Z+-]*$)/.exec(text)?.[0] ?? dayAtBank(moment);
};

/** No hour is known: it is a date without a time, or the moment at which a day begins in Greenwich or at the bank. */
const isDayAlone = (text: string): boolean => {
  const moment = resolveDate(text).getTime();
  if (Number.isNaN(moment) || /T[^Z+-]*$/.test(text)) return false;
  return moment % DAY === 0 || dayAtBank(moment) !== dayAtBank(moment - 1);
};

/**
 * For what has a day but no hour, such as the date of a cheque: its day at the bank, whatever time is written with it,
 * as a moment of that same day where the customer is.
 */
export const resolveBankDay = (value: Written): Date =>
  new Date(`${writtenDay(String(value ?? ''))}T12:00:00`);

/** For what has happened at some hour. When the bank tells only the day, it is that day where the customer is. */
export const resolveDay = (value: Written): Date => {
  const text = String(value ?? '');
  return isDayAlone(text) ? resolveBankDay(text) : resolveDate(text);
};

/** Whether something that is good until then has ended. A day without an hour lasts until it ends at the bank. */
export const hasEnded = (end: Written, now: Date): boolean => {
  const text = String(end ?? '');
  return isDayAlone(text) ? writtenDay(text)! < dayAtBank(now.getTime()) : resolveDate(text) < now;
};

/** A moment of a chosen day such as "2026-12-23", where the customer is; nothing where none was chosen. */
export const dayAt = (day: string | undefined, time = '00:00:00'): Date | undefined =>
  day ? new Date(`${day}T${time}`) : undefined;

/** A chosen day is the whole day where the customer is. */
export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, 0, 0, 0);

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
