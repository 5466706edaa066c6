import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {convertNumbersToEnglish} from '../../util/digits';

/** As it is dialled. Address books hold blanks, dashes and brackets, too. */
export const toSimNumber = (text: string): string =>
  convertNumbersToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(/(?!^)\+/g, '');

/** How a number of this country begins when it is written for abroad. */
export const countryStarts = (): string[] => {
  const code = (GlobalStore.get(KEYS.COUNTRY_CODE) ?? '').replace(/^\+/, '').replace(/^00/, '');
  return code ? [`+${code}`, `00${code}`] : [];
};

/** As it is dialled within the country. */
export const toNationalNumber = (simNumber: string): string => {
  const start = countryStarts().find(candidate => simNumber.startsWith(candidate));
  return start ? `0${simNumber.slice(start.length).replace(/^0/, '')}` : simNumber;
};

/** The same in digits alone, however it was written: as forms take a mobile number. One from abroad stays so. */
export const digitsToDial = (phoneNumber: string): string =>
  toNationalNumber(toSimNumber(phoneNumber)).replace('+', '00');

/** Whether both are the same, with or without the country's code in front. */
export const isSameNumber = (one: string, other: string): boolean => {
  const [shorter = '', longer = ''] = [one, other]
    .map(number => toSimNumber(number).replace(/^[+0]+/, ''))
    .toSorted((first, second) => first.length - second.length);
  return shorter !== '' && longer.endsWith(shorter);
};

/** One of this country, in digits alone. */
export const isMobileNumber = (text: string): boolean => /^\d{11}$/.test(text);
