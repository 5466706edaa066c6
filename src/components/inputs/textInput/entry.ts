import type {TextKey} from '../../../i18n/keys';
import {valueToAmountCurrencyWithoutMask} from '../../../util/amounts';
import {separateCardNumberWithSpace} from '../../../util/cards';
import {convertNumbersToEnglish} from '../../../util/digits';
import {checkSecureCharacters} from '../../../util/secureCharacters';

export interface EntryRules {
  type?: 'amount' | 'card' | '';
  /** Only digits and points may be typed. Amounts and card numbers are so anyway. */
  numeric?: boolean;
  /** A masked number is a PIN or a code, which has no point. */
  masked?: boolean;
  /** Of an amount. */
  fractionDigit?: number;
  allowSecureCharacters?: boolean;
}

export type Entry =
  | {text: string; /** Of a card number, without its blanks. */ digits?: string}
  | {
      /** The key of the text that says why; it may name the character. */ refused: TextKey;
      character: string;
    };

/** What a copied number may hold unseen: blanks, and marks that tell which way it runs. */
const UNSEEN = /[\s\u200b-\u200f\u202a-\u202e\u2066-\u2069]/g;

/** What becomes of a text that the customer typed or pasted: the text that the screen gets, or a refusal. */
export const takeEntry = (
  typed: string,
  {type, numeric, masked, fractionDigit = 0, allowSecureCharacters}: EntryRules,
): Entry => {
  const {secureCharacter} = checkSecureCharacters(typed);
  const isSeparator = type === 'amount' && secureCharacter === ',';
  if (secureCharacter !== null && !allowSecureCharacters && !isSeparator)
    return {refused: 'exceptions.invalidInputCharacter', character: secureCharacter};

  if (!numeric && !type) return {text: typed};
  const seen = convertNumbersToEnglish(typed).replace(UNSEEN, '');
  // Many write a card number in groups that dashes join.
  const number = type === 'card' ? seen.replace(/-/g, '') : seen;
  if (!(masked ? /^\d*$/ : /^[\d.,]*$/).test(number))
    return {refused: 'exceptions.invalidInputValueError', character: ''};

  if (type === 'amount') return {text: valueToAmountCurrencyWithoutMask(number, fractionDigit)};
  if (type === 'card') {
    const digits = number.replace(/\D/g, '').slice(0, 16);
    return {text: separateCardNumberWithSpace(digits), digits};
  }
  return {text: number};
};
