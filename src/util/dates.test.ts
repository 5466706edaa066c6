import {i18n} from '../i18n/i18n';
import {GlobalStore} from '../store/GlobalStore';
import {dayAndTimeOf, Formats, toGregorianDate, toJalaliDate, toLocaleDate} from './dateFormats';
import {endOfDay, hasEnded, resolveBankDay, resolveDate, resolveDay, startOfDay} from './dates';
import {getCurrentTimezone} from './timeZone';

beforeEach(() => GlobalStore.reset());

test.each([
  ['2023-03-20', '1401-12-29'],
  ['2023-03-21', '1402-01-01'],
  ['2024-02-29', '1402-12-10'],
  ['2024-03-20', '1403-01-01'],
  ['2025-03-20', '1403-12-30'],
  ['2025-03-21', '1404-01-01'],
  ['2023-09-22', '1402-06-31'],
  ['2023-09-23', '1402-07-01'],
  ['1992-03-20', '1370-12-30'],
  ['2029-03-19', '1407-12-29'],
  ['2029-03-20', '1408-01-01'],
  ['2030-03-20', '1408-12-30'],
  ['9999-12-31', '9999-12-31'],
])('%s is %s', (gregorian, jalali) => {
  expect(toJalaliDate(new Date(`${gregorian}T12:00:00`), 'YYYY-MM-DD')).toBe(jalali);
});

test('names the day and the month', () => {
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  const text = toJalaliDate(new Date(2023, 2, 21, 14, 5, 9));
  expect(text).toBe(`${i18n('weekDays.tuesday')} 1 ${i18n('months.toJalaliDate.farvardin')} 1402 - 14:05:09`);
  expect(text).toContain('فروردین');
});

test.each([
  [Formats.fullDate3, '2024-03-05T09:03:07'],
  [Formats.simpleDateAndTime, '5,3,24 - 09:03'],
  ['D D M M', '5 D 3 M'],
  ['DD DD', '05 05'],
])('writes %j as %s', (format, text) =>
  expect(toGregorianDate(new Date(2024, 2, 5, 9, 3, 7), format)).toBe(text),
);

test('an unreadable date shows nothing', () => {
  expect(toJalaliDate(resolveDate('soon'))).toBe('');
  expect(toGregorianDate(resolveDate(undefined), 'YYYY')).toBe('');
});

test.each([
  ['Jalali', '1402'],
  ['GREGORIAN', '2024'],
  ['', '1402'],
])('writes the year in the calendar %j', (calendar, year) => {
  GlobalStore.multiSet([
    {key: 'defaultCalendarType', value: 'jalali'},
    {key: 'currentCalendarType', value: calendar as 'jalali'},
  ]);
  expect(toLocaleDate(new Date(2024, 0, 1), 'YYYY')).toBe(year);
});

test.each(['2024-03-05T12:30:00+03:30', '2024-03-05T12:30:00.000+0330', 1709629200000, '1709629200000'])(
  'reads %p',
  value => expect(resolveDate(value).toISOString()).toBe('2024-03-05T09:00:00.000Z'),
);

test.each([
  ['2024-03-05', '2024-03-05T12:00:00'],
  ['2024/03/05', '2024-03-05T12:00:00'],
  ['2024-03-05T00:00:00.000Z', '2024-03-05T12:00:00'],
  ['2024-03-05T00:00:00+03:30', '2024-03-05T12:00:00'],
  // Midnight at the bank, in winter and in a year that still had summer time.
  [Date.UTC(2024, 2, 4, 20, 30), '2024-03-05T12:00:00'],
  [Date.UTC(2021, 6, 4, 19, 30), '2021-07-05T12:00:00'],
  ['2024-03-05T09:03:07', '2024-03-05T09:03:07'],
  ['2024-03-05T16:00:00', '2024-03-05T16:00:00'],
])('%s is the day, or the moment, %s where the customer is', (sent, read) => {
  expect(toGregorianDate(resolveDay(sent), Formats.fullDate3)).toBe(read);
});

test.each([
  ['2024-03-05', '5 March 2024'],
  [Date.UTC(2024, 2, 4, 20, 30), '5 March 2024'],
  ['2024-03-05T09:03:07', '5 March 2024 - 09:03'],
  [new Date(2024, 2, 5), '5 March 2024 - 00:00'],
  ['1402/12/15', '-'],
])('what happened at %s is dated %s: no hour is made up', (sent, written) => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'currentCalendarType', value: 'GREGORIAN' as 'jalali'},
  ]);
  expect(dayAndTimeOf(sent)).toBe(written);
});

test.each([
  // Late in the evening and early in the morning at the bank.
  ['2024-03-05T20:15:00.000Z', '2024-03-05'],
  [Date.UTC(2024, 2, 4, 20, 45), '2024-03-05'],
  ['2024-03-05T00:00:00.000Z', '2024-03-05'],
  ['2024-03-05T23:10:00', '2024-03-05'],
  ['2024-03-05', '2024-03-05'],
])('a cheque of %s has the date %s, wherever the customer is', (sent, day) => {
  expect(toGregorianDate(resolveBankDay(sent), 'YYYY-MM-DD')).toBe(day);
});

test.each([
  // On the evening of that day at the bank, and when the day is over there.
  ['2024-03-05', '2024-03-05T20:15:00Z', false],
  [Date.UTC(2024, 2, 4, 20, 30), '2024-03-05T20:15:00Z', false],
  ['2024-03-05', '2024-03-05T20:45:00Z', true],
  ['2024-03-05T10:00:00Z', '2024-03-05T09:59:00Z', false],
  ['2024-03-05T10:00:00Z', '2024-03-05T10:01:00Z', true],
  ['', '2024-03-05T10:01:00Z', false],
])('what is good until %s has ended at %s: %s', (end, now, ended) => {
  expect(hasEnded(end, new Date(now))).toBe(ended);
});

test('a chosen day is the whole local day', () => {
  const chosen = new Date(2024, 2, 5, 9, 3, 7);
  const written = [startOfDay(chosen), endOfDay(chosen)].map(date =>
    toGregorianDate(date, Formats.fullDate3),
  );
  expect(written).toEqual(['2024-03-05T00:00:00', '2024-03-05T23:59:59']);
  expect(endOfDay(chosen).getTime() + 1).toBe(startOfDay(new Date(2024, 2, 6)).getTime());
});

test.each([
  ['Asia/Tehran', 'short', /^IRST$/],
  ['Asia/Tehran', 'long', /^Iran Standard Time$/],
  ['America/New_York', 'short', /^EDT$/],
  ['Europe/Berlin', 'long', /^Central European Summer Time$/],
  ['Pacific/Chatham', 'short', /^GMT[+-]\d\d:\d\d$/],
] as const)('names the time zone %s', (timeZone, type, name) => {
  // The time zone of a running process can't be changed, so `Intl` and the offset are mocked.
  const RealFormat = Intl.DateTimeFormat;
  const format = jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((locale, options) => new RealFormat(locale, {...options, timeZone}));
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    const [here, there] = ['UTC', timeZone].map(zone =>
      Date.parse(this.toLocaleString('en-US', {timeZone: zone})),
    );
    return (here! - there!) / 60_000;
  });
  expect(getCurrentTimezone(type, new Date(Date.UTC(2024, 6, 1)))).toMatch(name);
  offset.mockRestore();
  format.mockRestore();
});
