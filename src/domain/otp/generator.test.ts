/*
 * Checks the generator at fixed moments: its codes against published values, the timing of
 * followOtp, and the clock it runs on. The last two replace the timers with fake ones and have to
 * restore the real ones at the end.
 */
import {isClockWrong, learnBankTime, timeOfCodes} from '../../server/bankClock';
import {createOtpGenerator, followOtp} from './generator';

const SECRET = '3132333435363738393031323334353637383930';
const CONFIG = {otpGenerationPeriod: 30_000, otpLength: 8};

// The test values of RFC 6238.
it.each([
  [59, '94287082'],
  [1111111109, '07081804'],
  [1111111111, '14050471'],
  [1234567890, '89005924'],
  [2000000000, '69279037'],
  [20000000000, '65353130'],
])('makes the code of the standard for second %d', (seconds, code) => {
  const generator = createOtpGenerator(SECRET, CONFIG);
  expect(generator.codeAt(seconds * 1000)).toBe(code);
  // A shorter code is the same number modulo a smaller power of ten, so it keeps the last digits:
  // 94287082 becomes 287082.
  expect(createOtpGenerator(SECRET, {...CONFIG, otpLength: 6}).codeAt(seconds * 1000)).toBe(code.slice(2));
});

it.each([
  ['an unreadable secret', 'zz', CONFIG],
  ['an empty secret', '', CONFIG],
  ['a profile without a period', SECRET, {...CONFIG, otpGenerationPeriod: 0}],
])('refuses %s', (_, secret, config) => {
  expect(() => createOtpGenerator(secret, config)).toThrow();
});

test('a new code comes in the moment in which the old one ends', () => {
  // The period ends at 60,000, so 4,600 ms are left. That is told as 5, and the first wait is 600
  // ms, to reach whole seconds.
  jest.useFakeTimers({now: 55_400});
  const told: unknown[] = [];
  const tell = (what: unknown) => void told.push(what);
  const stop = followOtp(createOtpGenerator(SECRET, CONFIG), {onCode: tell, onSecond: tell});
  jest.advanceTimersByTime(4_599);
  expect(told).toEqual(['94287082', 5, 4, 3, 2, 1]);
  jest.advanceTimersByTime(1);
  expect(told.slice(6)).toEqual(['37359152', 30]);
  stop();
  jest.advanceTimersByTime(60_000);
  expect(told).toHaveLength(8);
  jest.useRealTimers();
});

test.each([
  ['an hour fast', -3_600_000],
  ['an hour slow', 3_600_000],
  ['right', 0],
])('on a phone whose clock is %s, codes are those of the bank’s time, never of times to come', (_, ahead) => {
  jest.useFakeTimers({now: 1111111109_900});
  const sentAt = Date.now() - 300;
  learnBankTime(new Date(Date.now() + ahead).toUTCString(), sentAt);
  const time = timeOfCodes() - ahead;
  // The text of the date has no milliseconds, so the learned time may lag by up to a second, but
  // must not run ahead.
  expect(time).toBeLessThanOrEqual(Date.now());
  expect(time).toBeGreaterThan(Date.now() - 1000);
  expect(isClockWrong()).toBe(ahead !== 0);
  jest.useRealTimers();
});
