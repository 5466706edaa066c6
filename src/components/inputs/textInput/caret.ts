import type {Typed} from '../../../platform/caret/types';

/** What the field itself puts between digits. */
const SEPARATORS = /[,\s]/g;

export const countTyped = (text: string): number => text.replace(SEPARATORS, '').length;

export const textOf = ({ahead, behind}: Typed): string => ahead + behind;

/** The caret's place in what the field has made of a text: before the same characters. */
export const placeIn = (shown: string, typed: Typed): number => {
  if (shown === textOf(typed)) return typed.ahead.length;
  const charactersBehind = countTyped(typed.behind);
  let place = shown.length;
  while (place > 0 && countTyped(shown.slice(place - 1)) <= charactersBehind) place--;
  // The field puts a deleted separator back: without this, the Delete key would never get further.
  while (typed.isForward && /[,\s]/.test(shown.charAt(place))) place++;
  return place;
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
  return typed.slice(0, key) + typed.slice(key + 1) === before;
};

/** What the customer has done to a text. */
export interface Change {
  before: string;
  /** As the phone has told it, and as it was meant. */
  heard: Typed;
  meant: Typed;
  /** What the field has made of it. Absent until that is drawn. */
  answer?: string;
}

/**
 * A quick key changes the text that stood in the phone's field before the app's answer to the last change came. Returns
 * the same change of the answer, or else the change itself.
 */
export const followAnswer = (now: Typed, answer: string, {before, heard, meant}: Change): Typed => {
  const [text, textBefore] = [textOf(now), textOf(heard)];
  const isAdded = isOneKey(textBefore, text);
  const isCalm = isOneKey(answer, text) || isOneKey(text, answer);
  if (isCalm || now.behind !== heard.behind || !(isAdded || isOneKey(text, textBefore))) return now;
  const place = placeIn(answer, meant);
  const ahead = answer.slice(0, place);
  const behind = answer.slice(place);
  if (isAdded) return {ahead: ahead + now.ahead.slice(-1), behind};
  // If the field has ignored the key before, that is the one deleted.
  return {ahead: answer === before ? ahead : ahead.slice(0, -1), behind};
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
