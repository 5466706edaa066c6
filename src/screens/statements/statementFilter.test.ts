/*
 * Checks the way of a statement's filter from typed fields to request dates and back. The cases
 * build typed fields with small helpers and run them through `findFaults`, `toFilter`,
 * `withPresentPeriod` and `toTyped`. Where the time of the request matters, a fixed `now` is
 * passed in; the bank's limit comes from the global store.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {findFaults, PERIODS, toFilter, toTyped, withPresentPeriod, type TypedFilter} from './statementFilter';

const typed = (fields: Partial<TypedFilter>): TypedFilter => ({...toTyped({}), ...fields});
const between = (fromDay: string, toDay: string) => typed({period: PERIODS.CHOSEN, fromDay, toDay});
/**
 * Months count from 0, so this is 5 March 2026, 9:07 local time.
 */
const now = new Date(2026, 2, 5, 9, 7);

const limitTo = (days?: number) => GlobalStore.set({key: 'maxBillStatementPeriodDays', value: days});

// The store outlives a single test, so a limit removed by one must be set again for the next. The
// locale matters because faults are compared with English text.
beforeEach(() => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  limitTo(30);
});

// The last column is a part of the expected message, or undefined for no fault. 900 against 1,000
// fails if amounts are compared as text. From 1 to 31 March is 30 days, still allowed; 1 April
// makes it 31.
test.each<[string, TypedFilter, number | undefined, string | undefined]>([
  [
    'a lower amount that is higher',
    typed({fromAmount: '1,500,000', toAmount: '200,000'}),
    30,
    'must not be more',
  ],
  ['amounts of different length', typed({fromAmount: '900', toAmount: '1,000'}), 30, undefined],
  ['as many days as the bank allows', between('2026-03-01', '2026-03-31'), 30, undefined],
  ['one more', between('2026-03-01', '2026-04-01'), 30, 'longer than 30 days'],
  ['any length where the bank has no limit', between('2022-03-01', '2026-04-01'), undefined, undefined],
  ['an end before the beginning', between('2026-03-02', '2026-03-01'), 30, 'Date range'],
  ['an open end where the bank has no limit', between('2022-03-02', ''), undefined, undefined],
  ['an open end', between('2026-03-02', ''), 30, undefined],
  ['days that were emptied again', between('', ''), undefined, undefined],
])('%s', (_, filter, longest, fault) => {
  limitTo(longest);
  const faults = Object.values(findFaults(filter));
  expect(faults).toEqual(fault ? [expect.stringContaining(fault)] : []);
});

// The last date is the midnight after the period, from which the test takes one millisecond. With
// the limit of 30, an end on 31 March alone begins on 1 March.
test.each<[string, TypedFilter, Date, Date]>([
  ['one chosen day', between('2026-03-01', '2026-03-01'), new Date(2026, 2, 1), new Date(2026, 2, 2)],
  ['until a day', between('', '2026-03-31'), new Date(2026, 2, 1), new Date(2026, 3, 1)],
  ['from a day', between('2026-03-01', ''), new Date(2026, 2, 1), new Date(2026, 3, 1)],
  ['today', typed({period: PERIODS.TODAY}), new Date(2026, 2, 5), new Date(2026, 2, 6)],
])('%s is asked for as whole days of the customer', (_, filter, begin, end) => {
  const {fromDate, toDate} = withPresentPeriod(toFilter(filter), now);
  expect([fromDate, toDate]).toEqual([begin.getTime(), end.getTime() - 1]);
});

test.each([
  ['2026-03-01', '2026-03-31'],
  ['2026-03-01', undefined],
  [undefined, '2026-03-31'],
])(
  'the days from %s to %s come back to the form as they were chosen, wherever the customer is',
  (fromDay, toDay) =>
    expect(toTyped(toFilter(between(fromDay ?? '', toDay ?? '')))).toMatchObject({fromDay, toDay}),
);

// `LAST_WEEK` from 5 March, 9:07, begins on 26 February at the same time of day. The trip through
// JSON drops undefined fields, so an empty field sent as text or null would show up.
test('what is searched for comes back to the form as it was, and nothing is sent of what was left empty', () => {
  const filter = toFilter(
    typed({order: 'ASC', period: PERIODS.LAST_WEEK, toAmount: '1,200.', description: 'rent', payId: '12 34'}),
  );
  expect(JSON.parse(JSON.stringify(withPresentPeriod(filter, now)))).toEqual({
    order: 'ASC',
    dateFlag: PERIODS.LAST_WEEK,
    fromDate: new Date(2026, 1, 26, 9, 7).getTime(),
    toDate: now.getTime(),
    toAmount: '1200',
    description: 'rent',
    payId: '1234',
  });
  // The same filter asked a day later must end later: the dates belong to the request, not to the
  // filter.
  const later = new Date(2026, 2, 6, 1, 0);
  expect(withPresentPeriod(filter, later).toDate).toBe(later.getTime());
  expect(toTyped(filter)).toMatchObject({order: 'ASC', period: PERIODS.LAST_WEEK, toAmount: '1,200'});
});

// The end is the last millisecond of 5 March, not 9:07.
test('where the bank has no limit, a period without an end reaches up to the day on which it is asked for', () => {
  limitTo(undefined);
  const filter = toFilter(between('2022-03-02', ''));
  expect(withPresentPeriod(filter, now)).toMatchObject({
    fromDate: new Date(2022, 2, 2).getTime(),
    toDate: new Date(2026, 2, 6).getTime() - 1,
  });
});
