import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {mapOf, textOrEmpty, type Reader} from '../../../util/readers';

/**
 * A text, or one for each language: {"FA_IR": ..., "en_us": ...}. A language that is missing gives way to the build's
 * own, then to the first. A record without languages is an empty text.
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
