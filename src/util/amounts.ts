import {textOfCode} from '../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {convertNumbersToEnglish, localizeNumbers} from './digits';
import {text} from './readers';

const DEFAULT_FRACTION_DIGITS = 2;

const withoutCommas = (text: string): string => text.replaceAll(',', '');

/** Puts a comma between groups of three digits, also in long fractions. Null, undefined and NaN give an empty text. */
export const separateNumberWithCommas = (value: string | number | null | undefined): string =>
  (typeof value === 'object' || Number.isNaN(value) ? '' : String(value ?? '')).replace(/\d{4,}/g, digits =>
    digits.replace(/\B(?=(\d{3})+$)/g, ','),
  );

export const removeCommasFromAmount = <Amount extends string | number | null | undefined>(
  amount: Amount,
): Amount | string => (typeof amount === 'string' ? withoutCommas(amount.replace(/\.$/, '').trim()) : amount);

/** True if a comma isn't followed by exactly three digits: "1,50" doesn't mean 150. */
export const hasLooseComma = (amount: string): boolean => /,(?!\d{3}(?!\d))\d/.test(amount);

/** A typed amount as the bank takes it: in plain digits, without separators. */
export const plainAmount = (typed: string): string => convertNumbersToEnglish(removeCommasFromAmount(typed));

/** The same for a field of a filter, which may be empty. */
export const sentAmount = (typed?: string): string | undefined => typed && plainAmount(typed);

/**
 * The name of a currency, by default of the bank's own. A code without a name is returned as it is. If the bank sent
 * something else than a code, the result is empty.
 */
export const getCurrencyName = (currency?: string | null): string => {
  const code = text(currency || GlobalStore.get(KEYS.DEFAULT_CURRENCY)) ?? '';
  return textOfCode('currency', code, code);
};

/** As customers read it. The invisible mark keeps a minus in front of the digits in a text from right to left. */
export const writeAmount = (amount: string | number | null | undefined): string =>
  localizeNumbers(separateNumberWithCommas(amount)).replace(/^-/, '\u200e-');

/** Returns "-" for an unknown amount. */
export const formatAmountWithCurrency = (
  amount: string | number | null | undefined,
  currency?: string | null,
): string => {
  const digits = writeAmount(amount);
  return digits ? `${digits} ${getCurrencyName(currency)}` : '-';
};

/** Rounded, because sums of fractions aren't exact (0.1 + 0.2). No currency has more than four fraction digits. */
export const sumOf = (amounts: readonly number[]): number =>
  Number(amounts.reduce((total, amount) => total + amount, 0).toFixed(4));

/**
 * What an amount field shows while its digits come in from the right, as on a cash register: with two fraction
 * digits, "5" is 0.05 and another "1" makes it 0.51.
 */
export const valueToAmountCurrency = (typed: string, fractionDigits = DEFAULT_FRACTION_DIGITS): string => {
  const text = withoutCommas(convertNumbersToEnglish(typed));
  const [beforePoint = '', ...afterPoints] = text.split('.');
  if (text === '' || text === '0' || afterPoints.length > 1) return '';

  // A leading zero that the field has added itself; the customer didn't type it.
  const ownZero = beforePoint === '00' ? '0.' : beforePoint.startsWith('0') ? '0' : '';
  const digits = text.replace(ownZero, '').replace(/\D/g, '');

  const point = fractionDigits > 0 ? '.' : '';
  if (digits === '') return `${point}0`;
  if (digits.length <= fractionDigits) return `0${point}${digits.padStart(fractionDigits, '0')}`;
  const wholeLength = digits.length - fractionDigits;
  return separateNumberWithCommas(digits.slice(0, wholeLength)) + point + digits.slice(wholeLength);
};

/** What an amount field shows when the customer types the point themselves. Surplus fraction digits are cut off. */
export const valueToAmountCurrencyWithoutMask = (
  typed: string,
  fractionDigits = DEFAULT_FRACTION_DIGITS,
): string => {
  const text = withoutCommas(typed);
  const [whole = '', fraction = '', ...rest] = text.split('.');
  if (rest.length === 0 && fraction.length <= fractionDigits) return separateNumberWithCommas(text);
  return `${separateNumberWithCommas(whole)}.${fraction.slice(0, fractionDigits)}`;
};
