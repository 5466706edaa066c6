import type {TopUpOperator} from '../../../server/services/topUp';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {convertNumbersToEnglish} from '../../../util/digits';

/** What follows the digits that tell the operator. */
const SUBSCRIBER_LENGTH = 7;

/** As it is dialled. Address books hold blanks, dashes and brackets, too. */
export const toSimNumber = (text: string): string =>
  convertNumbersToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(/(?!^)\+/g, '');

/** How a number of this country begins when it is written for abroad. */
const countryStarts = (): string[] => {
  const code = (GlobalStore.get(KEYS.COUNTRY_CODE) ?? '').replace(/^\+/, '').replace(/^00/, '');
  return code ? [`+${code}`, `00${code}`] : [];
};

/** As it is dialled within the country. */
export const toNationalNumber = (simNumber: string): string => {
  const start = countryStarts().find(candidate => simNumber.startsWith(candidate));
  return start ? `0${simNumber.slice(start.length).replace(/^0/, '')}` : simNumber;
};

/** Whose number it is, as far as it has been typed. */
export interface Recognised {
  operator?: TopUpOperator;
  /** Neither too short nor too long. */
  isComplete?: boolean;
  /** No operator's numbers begin like this. */
  isUnsupported?: boolean;
}

export const recognise = (simNumber: string, operators: readonly TopUpOperator[]): Recognised => {
  const national = toNationalNumber(simNumber);
  const [found] = operators
    .flatMap(operator => operator.prefixes.map(prefix => ({operator, prefix})))
    .filter(({prefix}) => national.startsWith(prefix))
    .sort((one, other) => other.prefix.length - one.prefix.length);
  if (found) {
    const {operator, prefix} = found;
    return {operator, isComplete: national.length === prefix.length + SUBSCRIBER_LENGTH};
  }
  const mayGoOn =
    countryStarts().some(start => start.startsWith(simNumber)) ||
    operators.some(({prefixes}) => prefixes.some(prefix => prefix.startsWith(national)));
  return {isUnsupported: !mayGoOn};
};
