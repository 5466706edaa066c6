import type {TextKey} from '../../../i18n/keys';
import {valueToAmountCurrencyWithoutMask} from '../../../util/amounts';
import {separateCardNumberWithSpace} from '../../../util/cards';
import {convertNumbersToEnglish} from '../../../util/digits';
import {checkSecureCharacters} from '../../../util/secureCharacters';
import {withoutUnseen} from '../../../util/texts';
import {insertedText, isOneKey} from './caret';

export interface EntryRules {
  type?: 'amount' | 'card' | 'deposit' | 'iban' | '';
  /** Only digits and points may be typed. Amounts and card numbers are so anyway. */
  numeric?: boolean;
  /** Nor a point. */
  digitsOnly?: boolean;
  /** Of the text as it is shown; of a card number its digits. */
  maxLength?: number;
  /** What the field has shown so far. */
  before?: string;
  /** Of an amount. */
  fractionDigit?: number;
  allowSecureCharacters?: boolean;
}

interface Accepted {
  text: string;
  /** Of a card number, without its blanks. */
  digits?: string;
}

type Refused = {
  /** The key of the text that says why; it may name the character. */
  refused: TextKey;
  character: string;
};

/**
 * An amount may be copied with the separators of Persian, or with points between its groups and a comma before its
 * fraction. One group behind a point may be a fraction, where the currency has any.
 */
const toPlainAmount = (text: string, fractionDigits: number): string => {
  const plain = text.replace(/[٬،]/g, ',').replace(/٫/g, '.');
  const [whole = '', ...fraction] = plain.split(',');
  const isFraction = fractionDigits > 0 && fraction.length === 0;
  const grouped = isFraction ? /^\d{1,3}(\.\d{3}){2,}$/ : /^\d{1,3}(\.\d{3})+$/;
  return grouped.test(whole) && fraction.length < 2
    ? [whole.replaceAll('.', ''), ...fraction].join('.')
    : plain;
};

/** Behind a point there is nothing but a fraction: a part of such a text would be another amount. */
const isUnclear = (amount: string): boolean => /\..*[.,]/.test(amount);

/** Nor does a comma part two digits from the others: whoever copies "1,50" doesn't mean 150. */
const hasLooseComma = (amount: string): boolean => /,(?!\d{3}(?!\d))\d/.test(amount);

/** Many write a card number in groups that dashes join; an IBAN is copied with its country. */
const BESIDE_DIGITS = {card: /-/g, iban: /IR/gi};

const refuse = (refused: TextKey, character = ''): Refused => ({refused, character});

/** The parts of a deposit number are joined by dashes. */
const allowedIn = (type: EntryRules['type'], digitsOnly?: boolean): RegExp => {
  if (type === 'deposit') return /^[\d-]*$/;
  return digitsOnly ? /^\d*$/ : /^[\d.,]*$/;
};

const toNumber = (typed: string, {type, digitsOnly, fractionDigit = 0}: EntryRules): Accepted | Refused => {
  const number = type === 'card' || type === 'iban' ? typed.replace(BESIDE_DIGITS[type], '') : typed;
  if (!allowedIn(type, digitsOnly).test(number)) return refuse('exceptions.invalidInputValueError');
  if (type === 'amount') return {text: valueToAmountCurrencyWithoutMask(number, fractionDigit)};
  if (type !== 'card') return {text: number};
  const digits = number.replace(/\D/g, '');
  return {text: separateCardNumberWithSpace(digits), digits};
};

/** What becomes of a text that the customer typed or pasted: the text that the screen gets, or a refusal. */
export const takeEntry = (typed: string, rules: EntryRules): Accepted | Refused => {
  const {type, numeric, allowSecureCharacters, before = ''} = rules;
  const {maxLength = type === 'card' ? 16 : Infinity} = rules;
  const isNumber = numeric || Boolean(type);
  const number = isNumber ? withoutUnseen(convertNumbersToEnglish(typed)) : typed;
  const seen = type === 'amount' ? toPlainAmount(number, rules.fractionDigit ?? 0) : number;
  // What the bank itself has written there doesn't keep the customer from correcting the rest.
  const {secureCharacter} = checkSecureCharacters(seen, before);
  const isSeparator = type === 'amount' && secureCharacter === ',';
  if (secureCharacter !== null && !allowSecureCharacters && !isSeparator)
    return refuse('exceptions.invalidInputCharacter', secureCharacter);

  // The field's own commas part the digits anew with every key.
  const isOtherAmount = isUnclear(seen) || (hasLooseComma(seen) && insertedText(before, seen).includes(','));
  if (type === 'amount' && isOtherAmount && !isOneKey(before, typed))
    return refuse('exceptions.invalidInputValueError');
  const entry = isNumber ? toNumber(seen, rules) : {text: seen};
  if ('refused' in entry) return entry;
  const isShort = (entry.digits ?? entry.text).length <= maxLength;
  // The number of a contact may be too long, and is corrected key by key.
  if (!isNumber || isShort || entry.text.length < before.length) return entry;
  // One key too many is just not taken. A pasted number would be another one without its last digits.
  return isOneKey(before, typed)
    ? toNumber(withoutUnseen(before), rules)
    : refuse('bpms.exceptions.maxLength');
};
