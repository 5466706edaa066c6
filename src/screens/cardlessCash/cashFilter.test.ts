/*
 * Checks how toRequest turns days, amounts and a mobile number from the filter into what is sent
 * to the bank.
 */
import {toRequest} from './cashFilter';

/**
 * Months count from 0, so 11 is December.
 */
const now = new Date(2026, 11, 23, 15, 30).getTime();

test('a chosen day is the whole day where the customer is; without one, the last thirty days are meant', () => {
  const daysOf = (filter: Parameters<typeof toRequest>[0]) => {
    const {fromDate, toDate} = toRequest(filter, now);
    return [fromDate, toDate];
  };
  const from = new Date(2026, 11, 3).getTime();
  // A day has 86,400,000 ms; one less gives 23:59:59.999.
  expect(daysOf({fromDate: '2026-12-03', toDate: '2026-12-03'})).toEqual([from, from + 86_400_000 - 1]);
  expect(daysOf({fromDate: '2026-12-03'})).toEqual([from, now]);
  expect(daysOf({})).toEqual([now - 2_592_000_000, now]);
});

test('amounts and mobile numbers go as the bank knows them', () => {
  expect(toRequest({fromAmount: '1,500,000', receiverMobileNumber: '09123456789'})).toMatchObject({
    fromAmount: '1500000',
    receiverMobileNumber: '989123456789',
  });
});
