import {payableAmount} from './payableAmount';

test.each([
  ['1,500,000', 'IRR', '1500000'],
  ['۱,۵۰۰', 'IRR', '1500'],
  ['12.50', 'EUR', '12.50'],
  ['00.50', 'EUR', '0.50'],
  ['0,500', 'IRR', '500'],
  ['5.000', 'IRR', undefined],
  ['12.5', 'IRR', undefined],
  ['1,50', 'IRR', undefined],
  ['0', 'IRR', undefined],
  ['', 'IRR', undefined],
  ['.', 'EUR', undefined],
  ['1 2', 'IRR', undefined],
])('"%s" %s is paid as %s', (typed, currency, amount) => {
  expect(payableAmount(typed, currency)).toBe(amount);
});
