import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {convertNumbersToEnglish} from '../../util/digits';

/**
 * Removes blanks, dashes and brackets, which address books contain: only digits and a leading "+" stay. A mobile number
 * gets the zero that it lacks, unless it begins with the country's code, and its end is missing.
 */
export const toSimNumber = (text: string): string =>
  convertNumbersToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(/(?!^)\+/g, '')
    .replace(/^(?=9(?!8)\d{9}$)/, '0');

/** The country's code as a number can begin with it: "+98" and "0098", for example. */
export const countryStarts = (): string[] => {
  const code = (GlobalStore.get(KEYS.COUNTRY_CODE) ?? '').replace(/^\+/, '').replace(/^00/, '');
  return code ? [`+${code}`, `00${code}`] : [];
};

/** Replaces the country's code by "0". */
export const toNationalNumber = (simNumber: string): string => {
  const start = countryStarts().find(candidate => simNumber.startsWith(candidate));
  return start ? `0${simNumber.slice(start.length).replace(/^0/, '')}` : simNumber;
};

/**
 * The number as form fields take it: digits only, without this country's code. A foreign code stays, with "00" in
 * front.
 */
export const digitsToDial = (phoneNumber: string): string =>
  toNationalNumber(toSimNumber(phoneNumber)).replace('+', '00');

/** True if both are the same number, with or without the country's code. */
export const isSameNumber = (one: string, other: string): boolean => {
  const [shorter = '', longer = ''] = [one, other]
    .map(number => toSimNumber(number).replace(/^[+0]+/, ''))
    .sort((first, second) => first.length - second.length);
  return shorter !== '' && longer.endsWith(shorter);
};

/**
 * True for a mobile number of this country, in digits only. Without the zero it would be one with the country's code
 * whose end is missing.
 */
export const isMobileNumber = (text: string): boolean => /^0[1-9]\d{9}$/.test(text);
