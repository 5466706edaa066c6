import {replaceNamedPlaceholders, replacePlaceholders} from './placeholders';
import {checkSecureCharacters, SECURE_CHARACTERS} from './secureCharacters';
import {cleanupSearchText, contains, decodeJsonString, isEmpty} from './texts';

test('a text is found whatever keyboard and case it was typed in', () => {
  expect(cleanupSearchText('كيش ABC \u200e٤۵')).toBe('کیش abc 45');
  expect(contains('saman', '')).toBe(false);
});

test('zero and false are values', () => {
  expect([0, false, '', null, undefined].map(isEmpty)).toEqual([false, false, true, true, true]);
});

test('a broken JSON text holds nothing', () => expect(decodeJsonString('{"a":')).toBeUndefined());

test.each([
  ['{0} {1} {0}', ['x', 'y'], 'x y {0}'],
  ['{0} to {1}', ['{1}', 'b'], '{1} to b'],
  ['{0}', ["$& $'"], "$& $'"],
  ['plain', ['x'], 'plain'],
])('fills the numbered places of %j', (text, values, filled) =>
  expect(replacePlaceholders(text, ...values)).toBe(filled),
);

test('fills a named place wherever it stands', () => {
  const text = '%MIN% %CURRENCY% to %MAX% %CURRENCY%, 100% sure';
  expect(replaceNamedPlaceholders(text, {MIN: 1, MAX: 9, CURRENCY: 'Rial'})).toBe(
    '1 Rial to 9 Rial, 100% sure',
  );
});

test.each([
  ['a;b&c', ';'],
  ['a&amp;b', '&amp;'],
  ["it\\'s", "\\'"],
  ['a\nb', 'Enter'],
  ['a.b', null],
])('finds in %j the forbidden %j', (text, secureCharacter) =>
  expect(checkSecureCharacters(text)).toEqual({
    hasSecureCharacter: secureCharacter !== null,
    secureCharacter,
  }),
);

test('knows every forbidden text', () => expect(SECURE_CHARACTERS).toHaveLength(31));
