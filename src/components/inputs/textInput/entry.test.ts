/*
 * Checks how `takeEntry` reads amounts, above all whether a comma or a point groups digits or
 * begins the fraction. The same text can end differently when typed key by key and when pasted, so
 * the text before it is part of each case.
 */
import {takeEntry} from './entry';

const EURO = {type: 'amount', fractionDigit: 2} as const;
const DINAR = {type: 'amount', fractionDigit: 3} as const;
const RIAL = {type: 'amount', fractionDigit: 0} as const;

const shown = (typed: string, before: string, rules: object) => {
  const entry = takeEntry(typed, {...rules, before});
  return 'refused' in entry ? 'refused' : entry.text;
};

test.each([
  ['12,50', EURO, '12.50'],
  ['1250,5', EURO, '1,250.5'],
  ['۱۲،۵۰', EURO, '12.50'],
  ['0,25', EURO, '0.25'],
  ['12,345', DINAR, '12.345'],
  // This sign stands between groups only.
  ['1٬250', EURO, '1,250'],
  ['12,500', RIAL, '12,500'],
])('the keys "%s" give an amount %o of %s', (keys, rules, amount) => {
  // Each result is the next `before`, so the separators that the field adds are read again with
  // the following key.
  expect([...keys].reduce((before, key) => shown(before + key, before, rules), '')).toBe(amount);
});

test.each([
  ['12,50', EURO, '12.50'],
  ['1250,5', EURO, '1,250.5'],
  ['0,250', DINAR, '0.250'],
  ['1.250,50', EURO, '1,250.50'],
  ['1,250.50', EURO, '1,250.50'],
  // So the app itself writes a thousand.
  ['1,250', EURO, '1,250'],
  ['1,250', DINAR, '1,250'],
  // Twelve thousand, or 12.34?
  ['12.345', EURO, 'refused'],
  ['1,250,50', EURO, 'refused'],
  ['12,50', RIAL, 'refused'],
])('"%s", pasted into a field %o, is %s', (text, rules, amount) => {
  // Neither `before` is one key short of these texts, so each counts as pasted.
  for (const before of ['', '7,777']) expect(shown(text, before, rules)).toBe(amount);
});

test('“1,250.50” doesn’t become 1.25 unnoticed: each key that doesn’t fit is refused', () => {
  const entries = [...'1,250.50'].reduce<string[]>((fields, key) => {
    // A refused key leaves the last accepted text standing. The comma became the point, so after
    // 1.25 the 0 is already a third digit behind it.
    const before = fields.findLast(field => field !== 'refused') ?? '';
    return [...fields, shown(before + key, before, EURO)];
  }, []);
  expect(entries.join(' ')).toBe('1 1. 1.2 1.25 refused refused refused refused');
  // Nor "1.250.000" one rial.
  expect(shown('1.2', '1.', RIAL)).toBe('refused');
});

test('a debt with a fraction of a rial, filled in by the bank, can be made larger', () => {
  // The old text already has one digit too many, and the new one has no more, so it passes and
  // loses its 5. A second such digit is refused.
  expect(shown('21,250,000.5', '1,250,000.5', RIAL)).toBe('21,250,000.');
  expect(shown('1,250,000.55', '1,250,000.5', RIAL)).toBe('refused');
});

test('a comma typed in the middle is the point there; one that is left over is none', () => {
  expect(shown('12,34', '1234', EURO)).toBe('12.34');
  // Here the 2 was deleted: no comma is new, so the old one still only groups.
  expect(shown('1,50', '1,250', EURO)).toBe('150');
});
