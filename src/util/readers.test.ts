import {flag, listOf, mapOf, moment, notZero, number, record, reference, text} from './readers';

interface Person {
  name: string;
  age?: number;
}
const person = record<Person>({name: text}, {age: number});

test.each<[string, unknown, unknown]>([
  ['what is sound stays', [{name: 'Sara', age: 30}], [{name: 'Sara', age: 30}]],
  ['a wrong field is left out', [{name: 'Sara', age: 'old', city: 'Yazd'}], [{name: 'Sara'}]],
  [
    'a number may be written as a text, and a text as a number',
    [{name: 7, age: '30'}],
    [{name: '7', age: 30}],
  ],
  [
    'an entry without what it needs is left out',
    [null, {age: 30}, ['Sara'], 'Sara', {name: null}, {name: 'Ali', age: ' '}],
    [{name: 'Ali'}],
  ],
  ['a record is no list', {name: 'Sara'}, undefined],
])('%s', (_rule, given, expected) => {
  expect(listOf(person)(given)).toEqual(expected);
});

test('a map keeps its sound entries under their own names', () => {
  const given: unknown = JSON.parse('{"a": "x", "b": null, "constructor": "y"}');
  expect(mapOf(text)(given)).toEqual({a: 'x', constructor: 'y'});
});

test.each([
  [true, [true, 1, '1', 'true', ' TRUE ']],
  [false, [false, 0, '0', 'False']],
  [undefined, [undefined, null, '', 'FAILED', 'yes', 2, {}]],
])('a flag is %s however the bank writes it', (meant, written) =>
  expect(new Set(written.map(flag))).toEqual(new Set([meant])),
);

test('zero says nothing in the result of a payment, neither of its amount nor of its date', () => {
  expect([0, '0', '0.00', 5, '7'].map(notZero(number))).toEqual([undefined, undefined, undefined, 5, 7]);
  expect([0, '0', 7, 'A-0'].map(reference)).toEqual([undefined, undefined, '7', 'A-0']);
  expect([0, '0', '2026-12-23'].map(notZero(moment))).toEqual([undefined, undefined, '2026-12-23']);
});
