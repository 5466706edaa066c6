/*
 * Checks the search against one card and one IBAN; each case pairs a text with the indexes of the
 * items it must find.
 */
import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import {searchDestinations} from './searchDestinations';

const items: TransferDestinationItem[] = [
  {type: 'CARD', value: '6037997120483566', fullName: 'Ali Amini '},
  {type: 'IBAN', value: 'IR200170000000000123456789', fullName: 'کریم'},
];

// The Persian digits stand for 20017, which follows the "IR" of the IBAN. The second spelling of
// the Persian name uses the Arabic forms of two letters.
test.each([
  ['', [0, 1]],
  ['6037-9971', [0]],
  ['IR2001', [1]],
  ['۲۰۰۱۷', [1]],
  ['aMINI', [0]],
  ['كريم', [1]],
  ['nobody', []],
])('"%s" finds numbers and names, whichever way they are typed', (text, found) => {
  expect(searchDestinations(items, text)).toEqual(found.map(index => items[index]));
});
