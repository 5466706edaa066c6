/*
 * Checks that the number is taken from a QR code only where it fills a whole line, and that a
 * typed number may also have Persian digits.
 */
import {findSayadId, isSayadId} from './sayadId';

const ID = '5120440077530010';

test.each([
  ['in the middle of three lines', `Narvan\r\n${ID}\r\n7753`, ID],
  ['the first of two', `${ID}\n5120440077530011`, ID],
  ['one digit short, and one too many', `${ID.slice(1)}\n${ID}1`, undefined],
  ['with blanks, or within a text', `5120 4400 7753 0010\nid=${ID}`, undefined],
])('the number of a cheque in its QR code: %s', (_, qrText, found) => {
  expect(findSayadId(qrText)).toBe(found);
});

// The last row has 16 characters, but one is a dot.
test.each([
  [ID, true],
  ['۵۱۲۰۴۴۰۰۷۷۵۳۰۰۱۰', true],
  [ID.slice(1), false],
  [`${ID.slice(1)}.`, false],
])('%s is the number of a cheque: %s', (text, isOne) => {
  expect(isSayadId(text)).toBe(isOne);
});
