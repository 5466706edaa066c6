import type {TextKey} from '../../../i18n/keys';
import {hasLooseComma, valueToAmountCurrencyWithoutMask} from '../../../util/amounts';
import {separateCardNumberWithSpace} from '../../../util/cards';
import {convertNumbersToEnglish} from '../../../util/digits';
import {checkSecureCharacters} from '../../../util/secureCharacters';
import {withoutUnseen} from '../../../util/texts';
import {countTyped, insertedText, replaceKey} from './caret';

export interface EntryRules {
  type?: 'amount' | 'card' | 'deposit' | 'iban' | '';
  /** Only digits and points may be typed. Amounts and card numbers are so anyway. */
  numeric?: boolean;
  /** Only digits may be typed, no points. */
  digitsOnly?: boolean;
  /** The longest text as it is shown; for a card number, the most digits. */
  maxLength?: number;
  /** Of too many digits, the last ones count: those of the year 2029 are 29. */
  takesLast?: boolean;
  /** What the field has shown so far. */
  before?: string;
  /** The number of digits behind the point of an amount. */
  fractionDigit?: number;
  /** Whether the currency has fractions, if `fractionDigit` doesn't tell it. */
  hasFraction?: boolean;
  /** Leaves the separators out of an amount. */
  ungrouped?: boolean;
  allowSecureCharacters?: boolean;
}

interface Accepted {
  text: string;
  /** For a card number: its digits without blanks. */
  digits?: string;
}

type Refused = {
  /** The key of the text that says why. The text may contain a placeholder for `character`. */
  refused: TextKey;
  character: string;
};

/** The text for the field, or a refusal. */
export type Entry = Accepted | Refused;

/** Digits and separators as ASCII, whatever the keyboard types: "۱۲٫۵" is 12.5. */
const toPlainNumber = (typed: string): string =>
  withoutUnseen(convertNumbersToEnglish(typed)).replace(/[٬،]/g, ',').replace(/٫/g, '.');

/**
 * Reads pasted amounts, with points between groups and a comma before the fraction. A single group behind a point
 * counts as the fraction if the currency has one.
 */
const toPlainAmount = (plain: string, fractionDigits: number): string => {
  const [whole = '', ...fraction] = plain.split(',');
  const isFraction = fractionDigits > 0 && fraction.length === 0;
  const grouped = isFraction ? /^\d{1,3}(\.\d{3}){2,}$/ : /^\d{1,3}(\.\d{3})+$/;
  return grouped.test(whole) && fraction.length < 2
    ? [whole.replaceAll('.', ''), ...fraction].join('.')
    : plain;
};

/**
 * Reads a comma as the point of an amount where it can't stand between groups of digits: "12,50", "0,250". On the
 * phones of many regions the keyboard has no point.
 */
const withDecimalPoint = (plain: string): string =>
  /^[1-9]\d{0,2},\d{3}$/.test(plain) ? plain : plain.replace(/^(\d+),(\d+)$/, '$1.$2');

/** True if more separators follow a point. Refuse such a text: a part of it would be another amount. */
export const isUnclear = (amount: string): boolean => /\..*[.,]/.test(amount);

/** Characters to ignore: the country of an IBAN, and dashes between groups of digits. */
const besideDigits = ({type, digitsOnly}: EntryRules): RegExp | string => {
  if (type === 'iban') return /IR|-/gi;
  if (type === 'card') return /-/g;
  return digitsOnly && !type ? /(?<=\d)-(?=\d)/g : '';
};

const refuse = (refused: TextKey, character = ''): Refused => ({refused, character});

/** The parts of a deposit number are joined by dashes. */
const allowedIn = (type: EntryRules['type'], digitsOnly?: boolean): RegExp => {
  if (type === 'deposit') return /^[\d-]*$/;
  return digitsOnly ? /^\d*$/ : /^[\d.,]*$/;
};

const toNumber = (typed: string, rules: EntryRules): Entry => {
  const {type, digitsOnly, fractionDigit = 0, ungrouped} = rules;
  const number = typed.replace(besideDigits(rules), '');
  if (!allowedIn(type, digitsOnly).test(number)) return refuse('exceptions.invalidInputValueError');
  if (type === 'amount') {
    const text = valueToAmountCurrencyWithoutMask(number, fractionDigit);
    return {text: ungrouped ? text.replaceAll(',', '') : text};
  }
  if (type !== 'card') return {text: number};
  const digits = number.replace(/\D/g, '');
  return {text: separateCardNumberWithSpace(digits), digits};
};

const mayHaveFraction = ({fractionDigit = 0, hasFraction = fractionDigit > 0}: EntryRules): boolean =>
  hasFraction;

/** The characters that don't fit behind the point. A debt of the bank's own may have some, too. */
const countSurplus = (amount: string, {fractionDigit = 0}: EntryRules): number =>
  countTyped(amount) - countTyped(valueToAmountCurrencyWithoutMask(amount, fractionDigit));

/** The plain form of an amount. Where the currency has fractions, a typed comma is the point. */
const toAmount = (typed: string, plain: string, isKey: boolean, rules: EntryRules): string => {
  const {before = '', fractionDigit = 0} = rules;
  const hasFraction = mayHaveFraction(rules);
  const inserted = insertedText(before, typed);
  if (isKey) return hasFraction && /[,،]/.test(inserted) ? replaceKey(before, plain, '.') : plain;
  // When a digit was removed, a comma of the field may stand in such a place, too.
  const isPasted = hasFraction && inserted.includes(',');
  return toPlainAmount(isPasted ? withDecimalPoint(plain) : plain, fractionDigit);
};

const mostOf = ({type, maxLength = type === 'card' ? 16 : Infinity}: EntryRules): number => maxLength;

/** Whether the field ignores any further key. */
export const isFull = (text: string, rules: EntryRules): boolean =>
  (rules.type === 'card' ? text.replace(/\D/g, '') : text).length >= mostOf(rules);

/** Checks and formats a text that the customer has typed or pasted. */
export const takeEntry = (typed: string, rules: EntryRules): Entry => {
  const {type, numeric, allowSecureCharacters, takesLast, before = ''} = rules;
  const isNumber = numeric || Boolean(type);
  const number = isNumber ? toPlainNumber(typed) : typed;
  const isKey = typed.length === before.length + 1 && insertedText(before, typed).length === 1;
  const seen = type === 'amount' ? toAmount(typed, number, isKey, rules) : number;
  // Forbidden characters already in the field are allowed; only new ones are refused.
  const {secureCharacter} = checkSecureCharacters(seen, before);
  const isSeparator = type === 'amount' && secureCharacter === ',';
  if (secureCharacter !== null && !allowSecureCharacters && !isSeparator)
    return refuse('exceptions.invalidInputCharacter', secureCharacter);

  // Only commas that the customer has inserted count: those of the field are misplaced after each key, until it groups
  // the digits again.
  const isOtherAmount = isUnclear(seen) || (hasLooseComma(seen) && insertedText(before, seen).includes(','));
  if (type === 'amount' && isOtherAmount && !isKey) return refuse('exceptions.invalidInputValueError');
  const entry = isNumber ? toNumber(seen, rules) : {text: seen};
  if ('refused' in entry) return entry;
  // Digits that don't fit behind the point, or a point that would cut some off. Whoever enters "1,250.50" key by key, or
  // "12.345", has to learn of it: it would become 1.25, or 12.34. A pasted fraction of a rial can go unnoticed.
  const isCut = type === 'amount' && countSurplus(seen, rules) > countSurplus(before, rules);
  if (isCut && (isKey || mayHaveFraction(rules))) return refuse('exceptions.fractionIsFull');
  const surplus = (entry.digits ?? entry.text).length - mostOf(rules);
  // A number filled in from a contact may be too long. Accept any shorter text, so that the customer can correct it key
  // by key.
  if (surplus <= 0 || entry.text.length < before.length) return entry;
  if (takesLast) return {text: entry.text.slice(surplus)};
  // Ignore one key too many, but refuse what was pasted: without its end it would be another number, or password.
  if (!isKey) return refuse('bpms.exceptions.maxLength');
  return isNumber ? toNumber(withoutUnseen(before), rules) : {text: before};
};
