/** In the unit of its currency: a number, or its decimal text. */
export type Amount = number | string;

/** A point in time as the server writes it: milliseconds since 1970 or an ISO 8601 text. `resolveDate` reads both. */
export type ServerDate = number | string;

export interface MoneySum {
  amount: number;
  currency: string;
}
