import type {RE2JS} from 're2js';
import {convertNumbersToEnglish} from '../../../util/digits';
import type {FieldErrorCode} from './contract';

export interface TextRules {
  /** Absent or 0: no limit. */
  minLength?: number;
  maxLength?: number;
  /** A regular expression of the server. */
  validationPattern?: string;
}

/** What is wrong with the length of a typed text. A field may always be emptied. */
export const findLengthError = (
  text: string,
  {minLength, maxLength}: TextRules,
): FieldErrorCode | undefined => {
  if (text === '') return undefined;
  if (minLength && text.length < minLength) return 'minLength';
  return maxLength && text.length > maxLength ? 'maxLength' : undefined;
};

/** Whether it is a number that can't get longer. */
export const isFullNumber = (text: string, {maxLength}: TextRules): boolean =>
  /^[\d-]+$/.test(convertNumbersToEnglish(text)) && text.length === maxLength;

/**
 * A regular expression engine whose time grows only linearly with the text. With a bad pattern, the phone's own engine
 * could run for ever.
 */
let engine: typeof RE2JS | undefined;

/** Loads the engine on demand, because it is large and few forms have patterns. Without it, every text matches. */
export const loadPatternEngine = async (): Promise<void> => {
  engine ??= (await import('re2js').catch(() => undefined))?.RE2JS;
};

/**
 * Undefined for a pattern that the engine can't read, such as one with a look-ahead. Every text matches then; the bank
 * checks all answers itself.
 */
const compile = (pattern: string): RE2JS | undefined => {
  try {
    return engine?.compile(engine.translateRegExp(pattern), engine.LOOKBEHINDS);
  } catch {
    return undefined;
  }
};

/**
 * An empty text always matches: whether a field may be empty is checked elsewhere. Persian and Arabic digits count as
 * ASCII digits, as which they are sent.
 */
export const matchesPattern = (text: string, {validationPattern}: TextRules): boolean =>
  !text ||
  !validationPattern ||
  (compile(validationPattern)?.matcher(convertNumbersToEnglish(text)).find() ?? true);
