import type {CardExpiry} from './cardExpiry';

/** What the customer has typed as the expiry of a card, in the form that requests carry; nothing when it is none. */
export const readTypedExpiry = (month: string, year: string): CardExpiry | undefined =>
  /^(0?[1-9]|1[0-2])$/.test(month) && /^\d\d$/.test(year) ? {month: month.padStart(2, '0'), year} : undefined;
