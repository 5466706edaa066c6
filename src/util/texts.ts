import {isRtl} from '../store/screenInView';
import {convertNumbersToEnglish} from './digits';
import {parseJson} from './parseJson';

type OptionalText = string | null | undefined;

export const isEmpty = (value: unknown): value is '' | null | undefined =>
  value === '' || value === null || value === undefined;

export const isString = (value: unknown): value is string => typeof value === 'string';

export const toBoolean = (text: OptionalText): boolean => text?.toLowerCase() === 'true';

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const summarizeText = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length)}...` : text;

/** Several texts as one, with the comma of the customer's language. */
export const joinTexts = (texts: readonly string[]): string => texts.join(isRtl() ? '، ' : ', ');

/** Removes invisible characters, such as those for the direction of a text. They come along when a text is copied. */
export const withoutMarks = (text: string): string =>
  text.replace(/[\u00ad\u061c\u200b\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g, '');

/** For numbers and codes: also removes blanks and invisible joiners. */
export const withoutUnseen = (text: string): string => withoutMarks(text).replace(/[\s\u200c\u200d]/g, '');

/** The username as the bank expects it. Keyboards add a blank at the end; copied texts hold invisible characters. */
export const cleanUsername = (typed: string): string => convertNumbersToEnglish(withoutMarks(typed).trim());

/** Arabic yeh and kaf, as some keyboards type them, become the Persian letters. */
export const fixPersianString = (text: string): string =>
  text.replaceAll('\u064a', '\u06cc').replaceAll('\u0643', '\u06a9');

/**
 * Makes texts comparable for a search: Persian letters and ASCII digits, whatever was typed or copied. Keeps upper and
 * lower case.
 */
export const toSearchText = (text: string): string =>
  convertNumbersToEnglish(fixPersianString(withoutMarks(text)));

/** Like `toSearchText`, but in lower case. */
export const cleanupSearchText = <Text extends OptionalText>(text: Text): Text | string =>
  isEmpty(text) ? text : toSearchText(text).toLowerCase();

export const contains = (text: OptionalText, part: OptionalText): boolean =>
  !isEmpty(text) && !isEmpty(part) && text.includes(part);

/** The value that a JSON text holds, or nothing when it holds none. */
export const decodeJsonString = (text: OptionalText): unknown => {
  if (isEmpty(text)) return undefined;
  try {
    return parseJson(text);
  } catch {
    return undefined;
  }
};
