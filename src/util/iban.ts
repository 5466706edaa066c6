import {convertNumbersToEnglish} from './digits';

/** Exactly 24 digits after "IR", which may be left out unless it is required. */
export const isIbanNumberFormat = (text: string | null | undefined, prefixRequired = false): boolean =>
  (prefixRequired ? /^IR\d{24}$/ : /^(IR)?\d{24}$/).test(convertNumbersToEnglish(text ?? ''));
