/*
 * Checks the dashboard's pure calculations: the bounds and order of months, the wording of a due
 * date, and the sorting of statement lines into groups. The month bounds and the wording depend on
 * settings in GlobalStore, so those tests write the calendar or the locale there before they call
 * the function. The grouping takes all its input as arguments and needs no such preparation.
 */
import {loadTexts} from '../../i18n/i18n';
import type {TransactionGroup} from '../../server/services/configuration';
import type {StatementEntry} from '../../server/services/statements';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType} from '../../store/GlobalStore';
import {calcRemainDate} from './calcRemainDate';
import {toGroups} from './monthFigures';
import {boundsOf, lastTwelveMonths} from './months';

const useCalendar = (value: CalendarType) => GlobalStore.set({key: KEYS.CURRENT_CALENDAR_TYPE, value});

// The Date constructor counts months from 0, so `new Date(2024, 1, 29)` is 29 February. The two
// Jalali rows differ in length: 1403/12 has 30 days (19 February to 20 March 2025), 1404/12 only
// 29.
test.each<[CalendarType, number, number, Date, Date]>([
  ['gregorian', 2024, 2, new Date(2024, 1, 1), new Date(2024, 1, 29, 23, 59, 59, 999)],
  ['gregorian', 2026, 12, new Date(2026, 11, 1), new Date(2026, 11, 31, 23, 59, 59, 999)],
  ['jalali', 1403, 12, new Date(2025, 1, 19), new Date(2025, 2, 20, 23, 59, 59, 999)],
  ['jalali', 1404, 12, new Date(2026, 1, 20), new Date(2026, 2, 20, 23, 59, 59, 999)],
])('the %s month %i/%i is whole', (calendar, year, month, first, last) => {
  useCalendar(calendar);
  expect(boundsOf({year, month})).toEqual({fromDate: first.getTime(), toDate: last.getTime()});
});

test.each([
  [2, '1404/3 1404/4 1404/5 1404/6 1404/7 1404/8 1404/9 1404/10 1404/11 1404/12 1405/1 1405/2'],
  [12, '1405/1 1405/2 1405/3 1405/4 1405/5 1405/6 1405/7 1405/8 1405/9 1405/10 1405/11 1405/12'],
])('the year up to month %i has each of its months', (last, months) => {
  // For month 2 the count starts at 3 in the year before and reaches 13 at index 10, which becomes
  // 1405/1. For month 12 it starts at 13, so the whole list lies in 1405.
  const year = lastTwelveMonths({year: 1405, month: last});
  expect(year.map(({year, month}) => `${year}/${month}`).join(' ')).toBe(months);
});

test.each([
  ['2026-05-10', '05:00', 'Today'],
  ['2026-05-10', '23:30', 'Today'],
  ['2026-05-11', '23:30', 'Tomorrow'],
  ['2026-05-09', '00:30', '1 day ago'],
  ['2026-05-13', '12:00', '3 days'],
  [undefined, '12:00', '-'],
])('an instalment due on %s, looked at on 10 May at %s at the bank', async (due, time, text) => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  await loadTexts('en_us');
  // Days are counted by the bank's date, not in spans of 24 hours: at 23:30 the next day is
  // already "Tomorrow". 00:30 at +03:30 is still 9 May in UTC, yet a due date of 9 May must read
  // "1 day ago".
  expect(calcRemainDate(due, new Date(`2026-05-10T${time}:00+03:30`))).toBe(text);
});

describe('a month’s lines', () => {
  const group = (...keywords: string[]): TransactionGroup => ({titleKey: '', color: '', keywords});
  const line = (amount: number | string, description?: string) => ({amount, description}) as StatementEntry;
  const valuesOf = (entries: StatementEntry[], groups?: Record<string, TransactionGroup>) =>
    Object.fromEntries(toGroups(entries, groups).map(({id, value}) => [id, value]));

  test('count once each, in the first group with one of their words', () => {
    const groups = {bill: group('', 'قبض ۱۲'), shop: group('Shop', 'قبض'), other: group()};
    const entries = [line(-5, 'SHOP قبض 12'), line('-7', 'the shop'), line(-1, 'x'), line(-2)];
    // The first line fits both bill and shop but counts only in bill, which comes first. Its Latin
    // 12 matches the Persian digits of the keyword, and the empty keyword must match nothing, or
    // bill would swallow the rest.
    expect(valuesOf(entries, groups)).toEqual({bill: 5, shop: 7, other: 3});
  });

  test('may fit no group, or have none to fit', () => {
    // The line falls to `other`, which isn't configured here, so its amount is dropped and bill
    // stays at 0.
    expect(valuesOf([line(-5, 'x')], {bill: group('y')})).toEqual({bill: 0});
    expect(valuesOf([line(-5, 'x')])).toEqual({});
  });

  test('add up to the cent', () => {
    // Plain addition gives 0.30000000000000004, which would fail this exact comparison.
    expect(valuesOf([line(0.1), line(0.2)], {other: group()})).toEqual({other: 0.3});
  });
});
