import {toAmount, toUnits, type Currency} from './money';

test.each<[string | number, Currency, number]>([
  ['1250000', 'IRR', 1_250_000],
  [1250000, 'IRR', 1_250_000],
  ['12.5', 'EUR', 1250],
  ['0.07', 'EUR', 7],
])('%s %s are %d units, and back', (amount, currency, units) => {
  expect(toUnits(amount, currency)).toBe(units);
  expect(toAmount(units, currency)).toBe(Number(amount));
});

test.each<[string | number, Currency]>([
  ['1.5', 'IRR'],
  ['1.005', 'EUR'],
  ['0', 'IRR'],
  [-5, 'IRR'],
  ['1,000', 'IRR'],
  ['1e3', 'IRR'],
  ['', 'IRR'],
  ['99999999999999999999', 'IRR'],
])('%s %s is no amount', (amount, currency) => {
  expect(() => toUnits(amount, currency)).toThrow('invalid_amount_error');
});
