import {GlobalStore} from '../store/GlobalStore';
import {
  formatCardNumber,
  isPanNumberFormat,
  maskMobileNumber,
  maskPan,
  separateCardNumberWithSpace,
} from './cards';
import {isIbanNumberFormat} from './iban';
import {format} from './masks';

const PAN = '6219861012345678';
const IBAN_DIGITS = '120170000000100324200001';

test.each([
  ['1234', '1234   '],
  ['123456', '1234   56'],
  ['12345678901234567890', '1234   5678   9012   3456'],
  ['', ''],
])('fills the mask with %j', (value, text) => expect(format(value, '####   ####   ####   ####')).toBe(text));

test('hides the middle of a number', () => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  expect(maskPan(PAN)).toBe('621986******5678');
  expect(formatCardNumber(PAN, true)).toBe('6219   86**   ****   5678');
  expect(maskMobileNumber('09121234567')).toBe('0912*****67');
  expect(maskPan(undefined)).toBeUndefined();
});

test.each([
  ['1111-2222 3333', '1111  2222  3333'],
  ['123', '123'],
  [`${PAN}99`, '6219  8610  1234  5678'],
])('a card field shows %j as %j', (typed, shown) => expect(separateCardNumberWithSpace(typed)).toBe(shown));

test.each([
  [PAN, true],
  [PAN.slice(1), false],
  [`${PAN}0`, false],
  [` ${PAN.slice(1)}`, false],
  [`-${PAN.slice(1)}`, false],
  ['1234567890.12345', false],
  [`${PAN}\n`, false],
  [undefined, false],
])('%j is a card number: %p', (value, valid) => expect(isPanNumberFormat(value)).toBe(valid));

test.each([
  [`IR${IBAN_DIGITS}`, true, true],
  [IBAN_DIGITS, false, true],
  ['IR۱۲۰۱۷۰۰۰۰۰۰۰۱۰۰۳۲۴۲۰۰۰۰۱', true, true],
  [`${IBAN_DIGITS}00`, false, false],
  [`IR ${IBAN_DIGITS.slice(1)}`, false, false],
  [`IR${IBAN_DIGITS.slice(1)}.`, false, false],
  ['IR', false, false],
])('%j is an IBAN: with the prefix required %p, else %p', (text, withPrefix, without) => {
  expect(isIbanNumberFormat(text, true)).toBe(withPrefix);
  expect(isIbanNumberFormat(text)).toBe(without);
});
