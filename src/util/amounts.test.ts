import {GlobalStore} from '../store/GlobalStore';
import {
  formatAmountWithCurrency,
  removeCommasFromAmount,
  separateNumberWithCommas,
  sumOf,
  valueToAmountCurrency,
  valueToAmountCurrencyWithoutMask,
} from './amounts';

test.each([
  [1234567, '1,234,567'],
  ['-1234', '-1,234'],
  ['123', '123'],
  ['12345.6789', '12,345.6,789'],
  ['Plan123 for 2026', 'Plan123 for 2,026'],
  [null, ''],
  [{} as never, ''],
  [Number.NaN, ''],
])('groups %p as %s', (value, text) => expect(separateNumberWithCommas(value)).toBe(text));

test.each([
  [' 1,234,567 ', '1234567'],
  ['12.', '12'],
  [1234.5, 1234.5],
  [undefined, undefined],
])('takes the groups out of %p', (amount, plain) => expect(removeCommasFromAmount(amount)).toBe(plain));

test('a sum has no more digits than what was added', () => expect(sumOf([10.1, 20.2, 0.01])).toBe(30.31));

test('an amount without a currency is in the one of the bank', () => {
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  GlobalStore.set({key: 'defaultCurrency', value: 'IRR'});
  expect(formatAmountWithCurrency(1500000)).toBe('۱,۵۰۰,۰۰۰ ریال');
  expect(formatAmountWithCurrency(-1500)).toBe('\u200e-۱,۵۰۰ ریال');
  expect(formatAmountWithCurrency(20, 'XCG')).toBe('۲۰ XCG');
  expect(formatAmountWithCurrency(20, {} as never).trim()).toBe('۲۰');
  expect(formatAmountWithCurrency(undefined)).toBe('-');
});

test.each([
  ['5', 2, '0.05'],
  ['0.051', 2, '0.51'],
  ['0.513', 2, '5.13'],
  ['1,234.567', 2, '12,345.67'],
  ['0.0', 2, '0.00'],
  ['0', 2, ''],
  ['', 2, ''],
  ['1.2.3', 2, ''],
  ['1234', 0, '1,234'],
  ['۱۲۳۴', 0, '1,234'],
  ['-12 34', 0, '1,234'],
])('an amount field shows %j with %d fraction digits as %j', (typed, fractionDigits, shown) =>
  expect(valueToAmountCurrency(typed, fractionDigits)).toBe(shown),
);

test.each([
  ['1234.567', '1,234.56'],
  ['1234.', '1,234.'],
  ['1.2.3', '1.2'],
  ['1234', '1,234'],
  ['', ''],
])('a field with a typed point shows %j as %j', (typed, shown) =>
  expect(valueToAmountCurrencyWithoutMask(typed, 2)).toBe(shown),
);
