/*
 * Checks the share of time left and its colour, at the borders between colours and with dates that
 * are past, missing or in the future.
 */
import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {Colors} from '../../theme/Colors';
import {colorOfTime, timeLeft} from './timeLeft';

const HOUR = 3_600_000;
const {succeedTextColor: green, flashlight: yellow, failedTextColor: red} = Colors;

// 16.8 and 7.2 hours lie on the borders: 70 is still green, 30 is already red.
test.each([
  [20, 83.3, green],
  [16.8, 70, green],
  [12, 50, yellow],
  [7.2, 30, red],
  [1, 4.2, red],
  [0, 0, red],
  [-1, 0, red],
  // Registered in the phone's future.
  [30, 100, green],
])('with %d of 24 hours left, %d hundredths are', (hours, share, color) => {
  const order = {
    status: 'REGISTERED',
    registrationDate: 0,
    expirationDate: 24 * HOUR,
  } as CardlessCashReportItem;
  // For 20 hours left, now is hour 4 and the share is 20 / 24, or 83.3. For 30, now is hour -6 and
  // the raw 125 becomes 100.
  const now = (24 - hours) * HOUR;
  expect(timeLeft(order, now)).toBeCloseTo(share, 1);
  expect(colorOfTime(timeLeft(order, now))).toBe(color);
  expect(timeLeft({...order, status: 'CANCELED'}, now)).toBe(0);
});

test.each([
  [Number.NaN, HOUR],
  [0, Number.NaN],
])('an order of which the bank tells only one end can still be used', (registrationDate, expirationDate) => {
  const order = {status: 'REGISTERED', registrationDate, expirationDate};
  expect(timeLeft(order as CardlessCashReportItem, 0)).toBe(100);
});
