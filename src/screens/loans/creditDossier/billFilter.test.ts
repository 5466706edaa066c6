/*
 * Checks that a filter for one day covers exactly that day at the bank, to the millisecond at both
 * ends.
 */
import {toSentFilter} from './billFilter';

test.each([
  ['2026-12-22T23:59:59.999', false],
  ['2026-12-23T00:00:00.000', true],
  ['2026-12-23T23:59:59.999', true],
  ['2026-12-24T00:00:00.000', false],
])(
  'a cycle that begins at the bank at %s is one of 23 December, wherever the customer is: %s',
  (begins, isFound) => {
    const {fromStartCycleDate, toStartCycleDate} = toSentFilter({
      fromStartCycleDate: '2026-12-23',
      toStartCycleDate: '2026-12-23',
    });
    // Midnight at this offset is 20:30 UTC of the day before, in whatever zone the test runs.
    const time = Date.parse(`${begins}+03:30`);
    expect(Number(fromStartCycleDate) <= time && time <= Number(toStartCycleDate)).toBe(isFound);
  },
);
