import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {mapOf, textOrEmpty, type Reader} from '../../../util/readers';

/**
 * Reads a text, or a record with one text for each language: {"FA_IR": ..., "en_us": ...}. If the current language is
 * missing, uses the build's default language, then the first one. An empty record is an empty text.
 */
export const localizedText: Reader<string> = value => {
  const byLanguage = mapOf(textOrEmpty)(value);
  if (!byLanguage) return textOrEmpty(value);
  const texts = Object.entries(byLanguage).map(([locale, text]) => [locale.toLowerCase(), text] as const);
  const inLocale = (locale: string | null | undefined) => texts.find(([name]) => name === locale);
  const found =
    inLocale(GlobalStore.get(KEYS.CURRENT_LOCALE)) ??
    inLocale(GlobalStore.get(KEYS.DEFAULT_LOCALE)) ??
    texts[0];
  return found?.[1] ?? (Object.keys(value as object).length === 0 ? '' : undefined);
};
