/** How far the bank's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/** The header "Date" leaves out the milliseconds: a second more never leaves out what has just happened. */
const SECOND = 1000;

/** Each answer tells the bank's time; `sentAt` is the phone's when its request went out. */
export const learnBankTime = (date: unknown, sentAt: number): void => {
  const time = typeof date === 'string' ? Date.parse(date) : Number.NaN;
  if (!Number.isNaN(time)) ahead = time + SECOND - sentAt;
};

/**
 * The present moment at the bank: the end of every list that goes up to now. On a phone whose clock is slow, its own
 * "now" would leave out the latest entries.
 */
export const bankNow = (): Date => new Date(Date.now() + ahead);
