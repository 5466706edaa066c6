/*
 * Checks that expiry dates follow the calendar of the cards, whatever calendar the customer has
 * chosen.
 */
import {GlobalStore, type CalendarType} from '../../store/GlobalStore';
import {toCardExpiry} from './cardExpiry';

test.each<CalendarType>(['jalali', 'gregorian'])('requests carry what is printed, also in %s', calendar => {
  GlobalStore.set({key: 'currentCalendarType', value: calendar});
  // 10 March 2027 is 19 Esfand 1405.
  expect(toCardExpiry(new Date(2027, 2, 10).getTime())).toEqual({year: '05', month: '12'});
});

test('a missing date gives no expiry', () => {
  expect(toCardExpiry(undefined)).toEqual({year: '', month: ''});
});
