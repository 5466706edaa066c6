import {toSearchText} from '../../../util/texts';
import {searchRecords} from './searchRecords';

const ALI = {name: 'علی کریمی', number: '6037991234'};
const SARA = {name: 'Sara', number: 1234};
const NOBODY = {name: '', number: null};

it.each([
  ['digits of any keyboard', '۱۲۳۴', [ALI, SARA]],
  ['letters of an Arabic keyboard', 'كريمي', [ALI]],
  ['the case of letters', 'sara', []],
  ['nothing, which every record with a value holds', '', [ALI, SARA]],
])('finds %s', (_, typed, found) => {
  expect(searchRecords([ALI, SARA, NOBODY], ['name', 'number'], toSearchText(typed))).toEqual(found);
});
