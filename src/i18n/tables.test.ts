import {buildNames} from '../../tools/exportApp';
import {corrections} from './corrections';
import en from './en_us';
import fa from './fa_ir';

type Node = string | readonly string[] | {readonly [name: string]: Node};

/** Every key with what it holds, in table order; a list's texts count one by one. */
const entries = (node: Node, path = ''): [string, string][] =>
  typeof node === 'string'
    ? [[path, node]]
    : Object.entries(node).flatMap(([name, value]) => entries(value, path ? `${path}.${name}` : name));

const english = entries(en);
const persian = entries(fa);
const persianTexts = new Map(persian);
const placeholders = (text = '') => (text.match(/\{\d\}|%\w+%/g) ?? []).sort();

// The order of the keys is the order of the options in pickers and filters.
const orderedOtherwiseInPersian = (key: string) =>
  /^(giftCard|digitalSigning|transferReport\.paymentTypes)\./.test(key);
const onlyThePersianTextNamesIt = [
  'exceptions.invalid_cheque_user_shahab_code_error',
  'exceptions.invalid_cheque_user_identification_code_error',
  'login.loginModalInfo',
  'login.signUpForgetPassLogin',
];

const keys = (table: [string, string][]) => table.map(([key]) => key);

test('both tables hold the same keys', () => {
  expect(keys(persian).sort()).toEqual(keys(english).sort());
});

test('both tables order their keys alike', () => {
  const compared = (table: [string, string][]) => keys(table).filter(key => !orderedOtherwiseInPersian(key));
  expect(compared(persian)).toEqual(compared(english));
});

test('the report filter offers the payment channels in the order of the language', () => {
  expect(Object.keys(en.transferReport.paymentTypes).slice(5, 7)).toEqual(['PHONE', 'VRU']);
  expect(Object.keys(fa.transferReport.paymentTypes).slice(5, 7)).toEqual(['VRU', 'PHONE']);
});

test('a text has the same placeholders in both languages', () => {
  const differing = english
    .filter(([key, text]) => placeholders(text).join() !== placeholders(persianTexts.get(key)).join())
    .map(([key]) => key);
  expect(differing.sort()).toEqual([...onlyThePersianTextNamesIt].sort());
});

test('a corrected text has the placeholders of the one that it mends, or of its translation', () => {
  const tables = [new Map(english), persianTexts];
  const differing = Object.values(corrections).flatMap(texts =>
    Object.entries(texts).filter(([key, text]) =>
      tables.every(table => placeholders(text).join() !== placeholders(table.get(key)).join()),
    ),
  );
  expect(differing).toEqual([]);
});

test('Persian texts hold neither Arabic letters nor foreign digits', () => {
  const wrong = persian.filter(([, text]) => /[يكى٠-٩\d]/.test(text.replace(/\{\d\}|%\w+%|CVV2/g, '')));
  expect(wrong).toEqual([]);
});

test('the generator of one-time passwords has a name in each build', () => {
  expect(Object.keys(en.otpNames)).toEqual(expect.arrayContaining(buildNames()));
});
