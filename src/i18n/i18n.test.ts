import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {GlobalStore, type Locale} from '../store/GlobalStore';
import {i18n, isMissing} from './i18n';

const speak = (locale: Locale) => GlobalStore.set({key: 'currentLocale', value: locale});

beforeEach(() => GlobalStore.reset());

test('the bank’s wording comes first, unless it is empty', () => {
  speak('en_us');
  GlobalStore.set({
    key: 'en_us_languageChangeList',
    value: {'general.yes': 'Certainly', 'general.no': ''},
  });
  expect([i18n('general.yes'), i18n('general.no')]).toEqual(['Certainly', 'No']);
});

test('until the customer’s language is known, the one of the build speaks', () => {
  GlobalStore.set({key: 'defaultLocale', value: 'fa_ir'});
  expect(i18n('general.yes')).toBe('بله');
});

test('a key may name an empty text, a list or a section', () => {
  speak('en_us');
  expect(i18n('gender.LEGAL')).toBe('');
  expect(i18n<string[]>('calendarMonths.jalali')).toHaveLength(12);
  expect(Object.keys(i18n<object>('transferReport.paymentTypes'))).toHaveLength(8);
});

test.each(['general', 'general.no.such', 'general.constructor', 'nowhere'])('%j is no text', key => {
  speak('en_us');
  expect(isMissing(i18n(key))).toBe(true);
});

const sourceFiles = (folder: string): string[] =>
  readdirSync(folder, {withFileTypes: true}).flatMap(entry => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return sourceFiles(path);
    return /\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name) ? [path] : [];
  });

const namedKeys = sourceFiles(join(__dirname, '..')).flatMap(path =>
  [...readFileSync(path, 'utf8').matchAll(/\bi18n(?:<[^()]*>)?\(\s*'([^']+)'/g)].map(([, key = '']) => key),
);

test.each(['fa_ir', 'en_us'] as const)('every key that the code names has its text in %s', locale => {
  speak(locale);
  expect(namedKeys.length).toBeGreaterThan(0);
  expect(namedKeys.filter(key => String(i18n(key)).includes('[missing'))).toEqual([]);
});
