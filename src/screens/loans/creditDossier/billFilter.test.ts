import {toSentFilter} from './billFilter';

/** The dates are local ones: the test also has to pass in time zones other than UTC. */
test.each([
  [new Date(2026, 11, 22, 23, 59, 59, 999), false],
  [new Date(2026, 11, 23), true],
  [new Date(2026, 11, 23, 23, 59, 59, 999), true],
  [new Date(2026, 11, 24), false],
])('a cycle that begins at %s is one of 23 December: %s', (begins, isFound) => {
  const {fromStartCycleDate, toStartCycleDate} = toSentFilter({
    fromStartCycleDate: '2026-12-23',
    toStartCycleDate: '2026-12-23',
  });
  const time = begins.getTime();
  expect(Number(fromStartCycleDate) <= time && time <= Number(toStartCycleDate)).toBe(isFound);
});
