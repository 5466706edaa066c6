import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';

/** A text, or one for each language: {"FA_IR": ..., "en_us": ...}. */
export type LocalizedText = string | number | Record<string, string>;

/** What the customer reads of it; a language that is missing gives way to the build's own, then to the first. */
export const inCurrentLanguage = (text: LocalizedText): string => {
  if (typeof text !== 'object') return String(text);
  const texts = Object.entries(text).map(([locale, value]) => [locale.toLowerCase(), value] as const);
  const inLocale = (locale: string | null | undefined) => texts.find(([name]) => name === locale);
  const found =
    inLocale(GlobalStore.get(KEYS.CURRENT_LOCALE)) ??
    inLocale(GlobalStore.get(KEYS.DEFAULT_LOCALE)) ??
    texts[0];
  return String(found?.[1] ?? '');
};
