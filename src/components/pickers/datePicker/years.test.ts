/*
 * Checks the first and last year that `listYears` offers for a fixed today, and through the length
 * that no year between them is missing.
 */
import {listYears} from './years';

test.each([
  ['ten years from this one on', 'gregorian', {}, '2025-06-01', 2025, [2025, 2035]],
  ['the Jalali year that began in the last one', 'jalali', {}, '2025-06-01', 1404, [1403, 1414]],
  ['the Jalali year before the new one', 'jalali', {}, '2026-02-01', 1404, [1404, 1414]],
  ['an empty first year', 'gregorian', {fromYear: '', yearsCount: 0}, '2025-06-01', 2025, [2025, 2025]],
  ['what is no year', 'gregorian', {fromYear: 'now', yearsCount: null}, '2025-06-01', 2025, [2025, 2035]],
  ['a given first year', 'jalali', {fromYear: '2020', yearsCount: 1}, '2025-06-01', 1404, [1398, 1405]],
  ['last December, seen in January', 'gregorian', {}, '2026-01-10', 2025, [2025, 2036]],
  ['a first year after the last', 'gregorian', {fromYear: 2040}, '2025-06-01', 2025, [2025, 2035]],
] as const)('offers %s', (_, calendar, offered, today, startYear, [first, last]) => {
  // The time makes this local noon. A date alone would be read as UTC and could fall on the day
  // before in local time.
  const years = listYears(calendar, offered, startYear, new Date(`${today}T12:00:00`));
  expect([years[0], years.at(-1), years.length]).toEqual([first, last, last - first + 1]);
});
