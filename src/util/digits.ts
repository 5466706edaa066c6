import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

const PERSIAN_ZERO = 0x06f0;
const ARABIC_ZERO = 0x0660;
const ASCII_ZERO = 0x30;

const shiftDigits = (text: string, digits: RegExp, from: number, to: number): string =>
  text.replace(digits, digit => String.fromCharCode(digit.charCodeAt(0) - from + to));

/** Persian digits and those of Arabic keyboards become ASCII ones: for sending and computing. */
export const convertNumbersToEnglish = (text: string): string => {
  const withoutArabic = shiftDigits(text, /[\u0660-\u0669]/g, ARABIC_ZERO, ASCII_ZERO);
  return shiftDigits(withoutArabic, /[\u06f0-\u06f9]/g, PERSIAN_ZERO, ASCII_ZERO);
};

export const convertNumbersToPersian = (text: string): string =>
  shiftDigits(convertNumbersToEnglish(text), /\d/g, ASCII_ZERO, PERSIAN_ZERO);

/** "CVV2", a web or an e-mail address: other digits would make it wrong. An IBAN is a number all the same. */
const isLatinWord = (word: string): boolean => /[A-Za-z]/.test(word) && !/IR\d/.test(word);

/** The value with the digits that the customer's language writes. */
export const localizeNumbers = (value: string | number | null | undefined): string => {
  if (value === undefined || typeof value === 'object' || Number.isNaN(value)) return '';
  const text = String(value);
  if (GlobalStore.get(KEYS.CURRENT_LOCALE) !== 'fa_ir') return text;
  return text.replace(/\S+/g, word => (isLatinWord(word) ? word : convertNumbersToPersian(word)));
};

export const getZeroLeadingValue = <Value extends string | number>(value: Value): Value | string =>
  Number.parseInt(String(value), 10) < 10 ? `0${value}` : value;

export const padWithZero = (value: number): string | number => (value < 10 ? `0${value}` : value);

/** "01:05"; the minutes run on after 59. */
export const formatSecondsAsTimer = (seconds: number): string =>
  `${padWithZero(Math.floor(seconds / 60))}:${padWithZero(Math.floor(seconds % 60))}`;

/** The whole number at the start of a numeric text, without its sign; nothing for any other text. */
export const absStringNumber = (text: string | number | null | undefined): number | undefined => {
  const whole = /^\s*[+-]?(\d+)(\.\d*)?(e[+-]?\d+)?\s*$/i.exec(String(text))?.[1];
  return whole === undefined ? undefined : Number(whole);
};
