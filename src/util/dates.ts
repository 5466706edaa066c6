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

/** When a day begins in Greenwich or at the bank, whose clocks were an hour ahead in summer until 2022. */
const BEGINNING_OF_DAY = /T(?:00:00|20:30|19:30):00\.000Z$/;

/**
 * A date without a time, such as "2026-12-23", is a day where the customer is. So is the moment at which that day begins
 * in Greenwich or at the bank: where the customer is, it may still be the evening before.
 */
export const resolveDay = (value: string | number | readonly string[] | null | undefined): Date => {
  const text = String(value ?? '');
  const moment = resolveDate(text);
  const isLocalTime = /T[^Z+-]*$/.test(text);
  if (Number.isNaN(moment.getTime()) || isLocalTime || !BEGINNING_OF_DAY.test(moment.toISOString()))
    return moment;
  // The bank's day begins up to four and a half hours before the one in Greenwich.
  const [day] = new Date(moment.getTime() + DAY / 4).toISOString().split('T');
  return new Date(`${day}T12:00:00`);
};

/** A moment of a chosen day such as "2026-12-23", where the customer is; nothing where none was chosen. */
export const dayAt = (day: string | undefined, time = '00:00:00'): Date | undefined =>
  day ? new Date(`${day}T${time}`) : undefined;

/** A chosen day is the whole day where the customer is. */
export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, 0, 0, 0);

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
