import {readTypedExpiry} from './cardProof';

it.each([
  ['7', '03', {month: '07', year: '03'}],
  ['12', '99', {month: '12', year: '99'}],
  ['00', '03', undefined],
  ['13', '03', undefined],
  ['', '03', undefined],
  ['1.', '03', undefined],
  ['07', '3', undefined],
  ['07', '1403', undefined],
])('reads month "%s" and year "%s"', (month, year, expiry) => {
  expect(readTypedExpiry(month, year)).toEqual(expiry);
});
