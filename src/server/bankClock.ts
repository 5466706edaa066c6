/** How far the bank's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/**
 * The header "Date" has no milliseconds. With one second more, lists up to `bankNow` include what has just happened.
 */
const SECOND = 1000;

/** Call with the header "Date" of each answer, and the phone's time when the request was sent. */
export const learnBankTime = (date: unknown, sentAt: number): void => {
  const time = typeof date === 'string' ? Date.parse(date) : Number.NaN;
  if (!Number.isNaN(time)) ahead = time + SECOND - sentAt;
};

/**
 * The present time by the bank's clock. Use it as the end of every list that goes up to now: if the phone's clock is
 * slow, its time would leave out the latest entries.
 */
export const bankNow = (): Date => new Date(Date.now() + ahead);
