import {searchFor} from './search';

const card = ['6037997120483566', 'Ali Amini '];
const iban = ['IR200170000000000123456789', 'کریم رضایی'];

test.each([
  ['', card, true],
  ['6037   9971', card, true],
  ['6037-9971', card, true],
  ['IR20 0170', iban, true],
  ['ir', iban, true],
  ['۲۰۰۱۷', iban, true],
  ['aMINI ', card, true],
  ['كريم', iban, true],
  ['nobody', card, false],
  ['9971 Amini', card, false],
])('"%s" is looked for as it is meant', (typed, parts, isFound) => {
  expect(searchFor(typed)(...parts)).toBe(isFound);
});
