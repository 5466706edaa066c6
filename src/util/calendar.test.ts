import {getMonthLength, noonOf} from './calendar';
import {toGregorianDate} from './dateFormats';

test.each([
  ['jalali', 1403, 12, 30],
  ['jalali', 1402, 12, 29],
  ['jalali', 1404, 12, 29],
  ['jalali', 1403, 6, 31],
  ['jalali', 1403, 7, 30],
  ['gregorian', 2024, 2, 29],
  ['gregorian', 2023, 2, 28],
  ['gregorian', 2100, 2, 28],
  ['gregorian', 2000, 2, 29],
  ['gregorian', 2024, 12, 31],
] as const)('in the %s year %i, month %i has %i days', (calendar, year, month, days) =>
  expect(getMonthLength(calendar, year, month)).toBe(days),
);

test.each([
  ['jalali', {year: 1403, month: 1, day: 1}, '2024-03-20'],
  ['jalali', {year: 1403, month: 12, day: 30}, '2025-03-20'],
  ['jalali', {year: 9999, month: 12, day: 31}, '9999-12-31'],
  ['gregorian', {year: 2024, month: 2, day: 29}, '2024-02-29'],
] as const)('the %s day %j is %s', (calendar, day, date) =>
  expect(toGregorianDate(noonOf(calendar, day), 'YYYY-MM-DD')).toBe(date),
);
