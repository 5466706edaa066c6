/*
 * Pins down how the list's filter becomes a time period and which field is blamed for bad input.
 */
import {findFilterFaults, toPeriod} from './giftCardFilter';

test('the chosen days are whole days where the customer is', () => {
  const {issueDateFrom, issueDateTo} = toPeriod({fromDate: '2026-12-01', toDate: '2026-12-02'});
  // Months count from 0 in this constructor, so 11 is December.
  expect(new Date(issueDateFrom)).toEqual(new Date(2026, 11, 1));
  expect(new Date(issueDateTo)).toEqual(new Date(2026, 11, 2, 23, 59, 59, 999));
});

// A lone date is reported under fromDate whichever end is missing, because findFilterFaults has no
// entry for toDate.
test.each([
  [{}, []],
  [{pan: '9097010000000001', mobileNumber: '09127306418'}, []],
  [{pan: '909701000000000'}, ['pan']],
  [{mobileNumber: '0912730641'}, ['mobileNumber']],
  [{fromDate: '2026-12-01', toDate: '2026-12-01'}, []],
  [{fromDate: '2026-12-02', toDate: '2026-12-01'}, ['fromDate']],
  [{fromDate: '2026-12-01'}, ['fromDate']],
  [{toDate: '2026-12-01'}, ['fromDate']],
])('%j: wrong is %j', (filter, wrong) => {
  // The result has a key for each checked field, with undefined where nothing is wrong, so those
  // entries go first.
  const faults = Object.entries(findFilterFaults(filter)).filter(([, fault]) => fault);
  expect(faults.map(([name]) => name)).toEqual(wrong);
});
