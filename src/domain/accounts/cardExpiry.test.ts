import {GlobalStore, type CalendarType} from '../../store/GlobalStore';
import {expiryForDisplay, toCardExpiry} from './cardExpiry';

beforeAll(() => {
  jest.useFakeTimers({now: new Date(2026, 6, 1)});
});
afterAll(() => {
  jest.useRealTimers();
});

test.each<CalendarType>(['jalali', 'gregorian'])('requests carry what is printed, also in %s', calendar => {
  GlobalStore.set({key: 'currentCalendarType', value: calendar});
  expect(toCardExpiry(new Date(2027, 2, 10).getTime())).toEqual({year: '05', month: '12'});
});

test('a missing date gives no expiry', () => {
  expect(toCardExpiry(undefined)).toEqual({year: '', month: ''});
});

test.each([
  [{year: '05', month: '12'}, 'gregorian', {year: '27', month: '03'}],
  [{year: '99', month: '01'}, 'gregorian', {year: '20', month: '04'}],
  [{year: '05', month: '12'}, 'jalali', {year: '05', month: '12'}],
  [{year: '', month: ''}, 'gregorian', {year: '', month: ''}],
] as const)('%j reads in %s as %j', (expiry, calendar, shown) => {
  GlobalStore.set({key: 'currentCalendarType', value: calendar});
  expect(expiryForDisplay(expiry)).toEqual(shown);
});
