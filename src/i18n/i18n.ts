import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore, type Locale} from '../store/GlobalStore';
import {corrections} from './corrections';

/** Each language's texts come with the first look at that language, not with the app's own code. */
const LOADERS: Record<Locale, () => Promise<{default: object}>> = {
  en_us: () => import('./en_us'),
  fa_ir: () => import('./fa_ir'),
};
const tables: Partial<Record<Locale, object>> = {};

const RETRY_AFTER = 1000;

/**
 * Brings the texts of a language into memory. A page gets them over the network: without them there is nothing to
 * say to the customer, so it tries until they are there.
 */
export const loadTexts = async (locale: Locale): Promise<void> => {
  while (!tables[locale]) {
    try {
      tables[locale] = (await LOADERS[locale]()).default;
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
};

/** True for the languages that the app speaks. */
export const isLocale = (text: string | null | undefined): text is Locale =>
  typeof text === 'string' && Object.hasOwn(LOADERS, text);

/** How the answer to an unknown key begins; a caller with a second choice looks for it. */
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

/**
 * The text of a dotted key in the language in force: the bank's own wording first, then the app's. A key that names
 * a section gives the section, one that names a list the list; the caller says so: i18n<string[]>(...).
 */
export const i18n = <Result = string>(key: string): Result => {
  const locale = GlobalStore.get(KEYS.CURRENT_LOCALE) ?? GlobalStore.get(KEYS.DEFAULT_LOCALE);
  if (!locale) return `${MISSING} "${key}"]` as Result;
  const overrides = GlobalStore.get(`${locale}_${KEYS.LANGUAGE_CHANGE_LIST}`);
  return (overrides?.[key] ||
    corrections[locale]?.[key] ||
    (inTable(locale, key) ?? `${MISSING} "${locale}.${key}"]`)) as Result;
};

export const isMissing = (text: unknown): boolean => typeof text !== 'string' || text.includes(MISSING);
