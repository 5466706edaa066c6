import {GlobalStore, type Locale} from '../store/GlobalStore';
import {i18n, textOfCode, textsOf} from './i18n';

const speak = (locale: Locale) => GlobalStore.set({key: 'currentLocale', value: locale});

beforeEach(() => {
  GlobalStore.reset();
  speak('en_us');
});

const reword = (wording: Record<string, string>) =>
  GlobalStore.set({key: 'en_us_languageChangeList', value: wording});

test('the bank’s wording comes first, unless it is empty', () => {
  reword({'general.yes': 'Certainly', 'general.no': ''});
  expect([i18n('general.yes'), i18n('general.no')]).toEqual(['Certainly', 'No']);
});

test('until the customer’s language is known, the one of the build speaks', () => {
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'fa_ir'});
  expect(i18n('general.yes')).toBe('بله');
});

test.each<[string, unknown, string]>([
  ['a code', 'MALE', 'Mr.'],
  ['one whose text is empty', 'LEGAL', ''],
  ['one that only the bank’s wording knows', 'OTHER', 'Dear'],
  ['one that nobody knows', 'UNKNOWN', '-'],
  ['the name of a property that every object has', 'constructor', '-'],
  ['none', null, '-'],
  ['a number', 7, '-'],
])('the text for what the bank sends: %s', (_case, code, text) => {
  reword({'gender.OTHER': 'Dear'});
  expect(textOfCode('gender', code)).toBe(text);
});

test('a code that names a section has no text of its own', () => {
  expect(textOfCode('exceptions', 'login', 'Unknown')).toBe('Unknown');
});

test('a section gives its texts in the order of the table, in the bank’s wording', () => {
  reword({'transferReport.paymentTypes.ATM': 'Cash machine'});
  const texts = textsOf('transferReport.paymentTypes');
  expect(Object.keys(texts)).toHaveLength(8);
  expect(Object.entries(texts)[0]).toEqual(['ATM', 'Cash machine']);
  expect(Object.values(textsOf('calendarMonths.jalali'))[6]).toBe('Mehr');
});
