import {countryStarts, toNationalNumber} from '../../../domain/contacts/phoneNumbers';
import type {TopUpOperator} from '../../../server/services/topUp';

/** What follows the digits that tell the operator. */
const SUBSCRIBER_LENGTH = 7;

/** Whose number it is, as far as it has been typed. */
export interface Recognised {
  operator?: TopUpOperator;
  /** Neither too short nor too long. */
  isComplete?: boolean;
  /** No operator's numbers begin like this. */
  isUnsupported?: boolean;
}

export const recognise = (simNumber: string, operators: readonly TopUpOperator[]): Recognised => {
  const typed = toNationalNumber(simNumber);
  // Some begin without the zero. One of eleven digits has another digit in its place.
  const national = typed.replace(/^(?=9\d{0,9}$)/, '0');
  const [found] = operators
    .flatMap(operator => operator.prefixes.map(prefix => ({operator, prefix})))
    .filter(({prefix}) => national.startsWith(prefix))
    .sort((one, other) => other.prefix.length - one.prefix.length);
  if (found) {
    const {operator, prefix} = found;
    return {operator, isComplete: typed.length === prefix.length + SUBSCRIBER_LENGTH};
  }
  const mayGoOn =
    countryStarts().some(start => start.startsWith(simNumber)) ||
    operators.some(({prefixes}) => prefixes.some(prefix => prefix.startsWith(national)));
  return {isUnsupported: !mayGoOn};
};
