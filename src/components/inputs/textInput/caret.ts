import type {Typed} from '../../../platform/caret/types';

/** What the field itself puts between digits. */
const SEPARATORS = /[,\s]/g;

export const countTyped = (text: string): number => text.replace(SEPARATORS, '').length;

export const textOf = ({ahead, behind}: Typed): string => ahead + behind;

/** What the field has made of a text, with the caret before the same characters. */
export const placeCaret = (shown: string, typed: Typed): Typed => {
  const charactersBehind = countTyped(typed.behind);
  let place = shown.length;
  while (place > 0 && countTyped(shown.slice(place - 1)) <= charactersBehind) place--;
  // The field puts a deleted separator back: without this, the Delete key would never get further.
  while (typed.isForward && /[,\s]/.test(shown.charAt(place))) place++;
  return shown === textOf(typed) ? typed : {ahead: shown.slice(0, place), behind: shown.slice(place)};
};

/** Whoever deletes behind a separator, which the field would only put back, means the digit before it. */
export const withoutDigit = (before: string, typed: Typed): Typed => {
  const {ahead, behind, isForward} = typed;
  const deleted = before.slice(ahead.length, before.length - behind.length);
  const isSeparator = /^[,\s]$/.test(deleted) && ahead + deleted + behind === before;
  return isSeparator && !isForward ? {...typed, ahead: ahead.replace(/[^,\s][,\s]*$/, '')} : typed;
};

/** What was typed or pasted at the caret. Empty if anything of the text before is gone. */
export const addedTo = (before: string, {ahead, behind}: Typed): string => {
  const place = before.length - behind.length;
  return place >= 0 && ahead.slice(0, place) + behind === before ? ahead.slice(place) : '';
};

/** Where the text begins to be another one. */
const startOfChange = (before: string, typed: string): number => {
  let start = 0;
  while (start < before.length && typed[start] === before[start]) start++;
  return start;
};

/** Whether the text has just one character more. */
export const isOneKey = (before: string, typed: string): boolean => {
  const key = startOfChange(before, typed);
  return typed.length === before.length + 1 && typed.slice(0, key) + typed.slice(key + 1) === before;
};

export interface Change {
  before: string;
  /** As the phone has told it. */
  heard: Typed;
  /** What the field shows instead. */
  answer: Typed;
}

/**
 * A quick key changes the text that stood in the phone's field before it got the answer to the last change. Returns the
 * same change of the answer, or else the change itself.
 */
export const followAnswer = (now: Typed, {before, heard, answer}: Change): Typed => {
  const follows = ({ahead, behind}: Typed) =>
    now.behind === behind && (now.ahead.slice(0, -1) === ahead || now.ahead === ahead.slice(0, -1));
  // What is left of a separator that the field has taken away wasn't typed.
  const isLeftOver =
    now.ahead.length > answer.ahead.length && countTyped(now.ahead) === countTyped(answer.ahead);
  if ((follows(answer) && !isLeftOver) || !follows(heard)) return now;
  if (now.ahead.length > heard.ahead.length) return {...answer, ahead: answer.ahead + now.ahead.slice(-1)};
  // If the field has ignored the key before, that is the one deleted.
  const isIgnored = textOf(answer) === before && textOf(heard).length > before.length;
  return isIgnored ? answer : {...answer, ahead: answer.ahead.slice(0, -1)};
};

/** Puts another character in the place of the one that was typed. */
export const replaceKey = (before: string, typed: string, character: string): string => {
  const key = startOfChange(before, typed);
  return typed.slice(0, key) + character + typed.slice(key + 1);
};

/** The part of `typed` that is new compared with `before`. */
export const insertedText = (before: string, typed: string): string => {
  const start = startOfChange(before, typed);
  let end = 0;
  const most = Math.min(before.length, typed.length) - start;
  while (end < most && before.at(-1 - end) === typed.at(-1 - end)) end++;
  return typed.slice(start, typed.length - end);
};
