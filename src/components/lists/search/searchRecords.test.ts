/*
 * Checks which of three records a query finds, whatever keyboard typed it.
 */
import {searchRecords} from './searchRecords';

/**
 * '۱۲۳۴' must match both the end of this string and Sara's number, which isn't a string.
 */
const ALI = {name: 'علی کریمی', number: '6037991234'};
const SARA = {name: 'Sara', number: 1234};
const NOBODY = {name: '', number: null};

it.each([
  ['digits of any keyboard', '۱۲۳۴', [ALI, SARA]],
  ['letters of an Arabic keyboard', 'كريمي', [ALI]],
  ['letters of either case', 'sara', [SARA]],
  ['everybody without a query', '', [ALI, SARA, NOBODY]],
])('finds %s', (_, typed, found) => {
  expect(searchRecords([ALI, SARA, NOBODY], ['name', 'number'], typed)).toEqual(found);
});
