/** How far the bank's clock is ahead of the phone's, in milliseconds. It lies between the two. */
let ahead = {least: 0, most: 0};

/** The header "Date" has no milliseconds. */
const SECOND = 1000;

/** Call with the header "Date" of each answer, and the phone's time when the request was sent. */
export const learnBankTime = (date: unknown, sentAt: number): void => {
  const time = typeof date === 'string' ? Date.parse(date) : Number.NaN;
  if (!Number.isNaN(time)) ahead = {least: time - Date.now(), most: time + SECOND - sentAt};
};

/**
 * The present time by the bank's clock, or a moment later. Use it as the end of every list that goes up to now: if the
 * phone's clock is slow, its time would leave out the latest entries.
 */
export const bankNow = (): Date => new Date(Date.now() + ahead.most);

/** Whether the bank's latest answer has shown that the phone's clock is wrong. */
export const isClockWrong = (): boolean => ahead.least > 0 || ahead.most < 0;

/**
 * The time for one-time passwords, in milliseconds since 1970: the phone's, unless that is wrong. It is never later than
 * the bank's, which refuses the codes of times to come.
 */
export const timeOfCodes = (): number => Date.now() + (isClockWrong() ? ahead.least : 0);
