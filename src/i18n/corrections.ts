import type {Locale} from '../store/GlobalStore';

/** Full keys whose text is corrected here, without a change to the layout of the tables. */
export const corrections: Record<Locale, Record<string, string>> = {
  en_us: {},
  fa_ir: {},
};
