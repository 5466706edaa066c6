/** The point in time that a date of the server denotes: an ISO 8601 text or milliseconds since 1970. */
export const resolveDate = (value: string | number | Date | null | undefined): Date => {
  if (value === null || value === undefined) return new Date(Number.NaN);
  if (typeof value !== 'string') return new Date(value);
  if (/^\d{10,}$/.test(value)) return new Date(Number(value));
  // Not every JavaScript engine reads an offset without its colon.
  return new Date(value.replace(/(T.*[+-]\d{2})(\d{2})$/, '$1:$2'));
};

/** A date without a time, such as "2026-12-23", is a day where the customer is, not in Greenwich. */
export const resolveDay = (value: string | readonly string[] | null | undefined): Date => {
  const text = String(value ?? '');
  return resolveDate(/^\d{4}-\d{2}-\d{2}$/.test(text) ? `${text}T12:00:00` : text);
};

/** A chosen day is the whole day where the customer is. */
export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, 0, 0, 0);

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
