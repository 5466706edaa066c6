import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore, type Locale} from '../store/GlobalStore';
import type {Corrections} from './corrections';
import type {SectionKey, TextKey, Texts} from './keys';

/** Loaded when a language is first used, so that the app doesn't start with the texts of all languages. */
const LOADERS: Record<Locale, () => Promise<{default: Texts}>> = {
  en_us: () => import('./en_us'),
  fa_ir: () => import('./fa_ir'),
};
const tables: Partial<Record<Locale, Texts>> = {};
let corrections: Corrections | undefined;

const RETRY_AFTER = 1000;

/**
 * Loads the texts of a language. In the browser they come over the network. Without them we can't even show an error,
 * so this tries again until it succeeds.
 */
export const loadTexts = async (locale: Locale): Promise<void> => {
  while (!tables[locale]) {
    try {
      const [table, mended] = await Promise.all([LOADERS[locale](), import('./corrections')]);
      ({corrections} = mended);
      tables[locale] = table.default;
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
};

/** True for the languages that the app speaks. */
export const isLocale = (text: string | null | undefined): text is Locale =>
  typeof text === 'string' && Object.hasOwn(LOADERS, text);

/** The start of what `i18n` returns for an unknown key. */
const MISSING = '[missing';

const inTable = (locale: Locale, key: string): unknown =>
  key
    .split('.')
    .reduce<unknown>(
      (node, name) =>
        typeof node === 'object' && node !== null && Object.hasOwn(node, name)
          ? (node as Record<string, unknown>)[name]
          : undefined,
      tables[locale],
    );

const localeInForce = (): Locale | null | undefined =>
  GlobalStore.get(KEYS.CURRENT_LOCALE) ?? GlobalStore.get(KEYS.DEFAULT_LOCALE);

/** The bank's own wording comes first, then our corrections, then the tables. */
const find = (key: string): unknown => {
  const locale = localeInForce();
  if (!locale) return undefined;
  const overrides = GlobalStore.get(`${locale}_${KEYS.LANGUAGE_CHANGE_LIST}`);
  return overrides?.[key] || corrections?.[locale][key as TextKey] || inTable(locale, key);
};

/** The text of a key in the language in force. */
export const i18n = (key: TextKey): string => {
  const text = find(key);
  return typeof text === 'string' ? text : `${MISSING} "${key}"]`;
};

/**
 * The text for a code of the bank (a status, a kind, an error ...), whatever the bank sends. A code that the section
 * doesn't know gets the general text.
 */
export const textOfCode = (section: SectionKey, code: unknown, general = '-'): string => {
  const text = find(`${section}.${String(code)}`);
  return typeof text === 'string' ? text : general;
};

/** Whether the section knows a code of the bank: it has a text for it, or several for its different reasons. */
export const knowsCode = (section: SectionKey, code: string): boolean =>
  find(`${section}.${code}`) !== undefined;

/** The texts of a section by their codes, or of a list, in the order in which pickers and filters offer them. */
export const textsOf = (section: SectionKey): Record<string, string> => {
  const locale = localeInForce();
  const codes = Object.keys((locale && inTable(locale, section)) ?? {});
  return Object.fromEntries(codes.map(code => [code, textOfCode(section, code)]));
};
