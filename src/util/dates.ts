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

/**
 * A date without a time, such as "2026-12-23", is a day where the customer is, not in Greenwich. So is one that was sent
 * as midnight there: west of it that is still the evening before.
 */
export const resolveDay = (value: string | number | readonly string[] | null | undefined): Date => {
  const text = String(value ?? '');
  const [, day] = /^(\d{4}-\d{2}-\d{2})(?:T00:00(?::00(?:\.0+)?)?Z)?$/.exec(text) ?? [];
  return resolveDate(day ? `${day}T12:00:00` : text);
};

/** A moment of a chosen day such as "2026-12-23", where the customer is; nothing where none was chosen. */
export const dayAt = (day: string | undefined, time = '00:00:00'): Date | undefined =>
  day ? new Date(`${day}T${time}`) : undefined;

/** A chosen day is the whole day where the customer is. */
export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, 0, 0, 0);

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
