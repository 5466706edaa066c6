import type {RE2JS} from 're2js';
import {convertNumbersToEnglish} from '../../../util/digits';
import type {FieldErrorCode} from './contract';

export interface TextRules {
  /** Nothing or 0: no bound. */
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

/** It takes time in proportion to the text, whatever the pattern: the phone's own engine could run for ever. */
let engine: typeof RE2JS | undefined;

/** The engine is large, and few forms have patterns. Until it is there, and without it, they test nothing. */
export const loadPatternEngine = async (): Promise<void> => {
  engine ??= (await import('re2js').catch(() => undefined))?.RE2JS;
};

/** What the engine can't read (a faulty pattern, a look-ahead) tests nothing here; the bank tests every answer itself. */
const compile = (pattern: string): RE2JS | undefined => {
  try {
    return engine?.compile(engine.translateRegExp(pattern), engine.LOOKBEHINDS);
  } catch {
    return undefined;
  }
};

/**
 * An empty text always does: whether a field may be empty is another question. The digits of every keyboard count as
 * those that are sent.
 */
export const matchesPattern = (text: string, {validationPattern}: TextRules): boolean =>
  !text ||
  !validationPattern ||
  (compile(validationPattern)?.matcher(convertNumbersToEnglish(text)).find() ?? true);
