import {GlobalStore} from '../store/GlobalStore';
import {
  absStringNumber,
  convertNumbersToEnglish,
  convertNumbersToPersian,
  formatSecondsAsTimer,
  localizeNumbers,
} from './digits';

test('every set of digits becomes the one asked for, and nothing else changes', () => {
  expect(convertNumbersToEnglish('۰۹ - ٠٩ - 09 ریال')).toBe('09 - 09 - 09 ریال');
  expect(convertNumbersToPersian('۰۹ - ٠٩ - 09 IR')).toBe('۰۹ - ۰۹ - ۰۹ IR');
});

test('only Persian texts get Persian digits', () => {
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  expect(localizeNumbers(1234)).toBe('۱۲۳۴');
  expect(localizeNumbers(undefined)).toBe('');
  expect(localizeNumbers('CVV2: 611, IR21 0960, a1@b2.ir')).toBe('CVV2: ۶۱۱, IR۲۱ ۰۹۶۰, a1@b2.ir');
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  expect(localizeNumbers('12۳۴')).toBe('12۳۴');
});

test.each([
  [65, '01:05'],
  [3600, '60:00'],
  [9.9, '00:09'],
])('shows %d seconds as %s', (seconds, text) => expect(formatSecondsAsTimer(seconds)).toBe(text));

test.each([
  ['-1200', 1200],
  [' 12.9 ', 12],
  ['12 rials', undefined],
  ['', undefined],
  [null, undefined],
])('the number of %j is %p', (text, number) => expect(absStringNumber(text)).toBe(number));
