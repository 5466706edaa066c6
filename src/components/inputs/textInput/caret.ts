import type {Typed} from '../../../platform/caret/types';

/** The key that deletes what stands before the caret, */
export const BACKSPACE = '\b';
/** and the one for what stands behind it, which only a browser has. */
export const DELETE = '\x7f';

/** What the field itself puts between digits. */
const SEPARATORS = /[,\s]/g;

export const countTyped = (text: string): number => text.replace(SEPARATORS, '').length;

export const textOf = ({ahead, behind}: Typed): string => ahead + behind;

export const splitAt = (text: string, place: number): Typed => ({
  ahead: text.slice(0, Math.max(0, place)),
  behind: text.slice(Math.max(0, place)),
});

export const atEnd = (text: string): Typed => ({ahead: text, behind: ''});

/** What the field has made of a text, with the caret before the same characters. */
export const placeCaret = (shown: string, typed: Typed): Typed => {
  if (shown === textOf(typed)) return typed;
  const charactersBehind = countTyped(typed.behind);
  let place = shown.length;
  while (place > 0 && countTyped(shown.slice(place - 1)) <= charactersBehind) place--;
  return splitAt(shown, place);
};

interface Grouped {
  type?: string;
}

/** Whether the field puts something between digits. Whoever deletes that means the digit beside it. */
const isGrouped = ({type}: Grouped): boolean => type === 'amount' || type === 'card';

export const withoutPrevious = (ahead: string, rules: Grouped): string =>
  isGrouped(rules) ? ahead.replace(/[^,\s][,\s]*$/, '') : ahead.slice(0, -1);

export const withoutNext = (behind: string, rules: Grouped): string =>
  isGrouped(rules) ? behind.replace(/^[,\s]*[^,\s]/, '') : behind.slice(1);

/** What was typed or pasted at the caret. Empty if anything of the text before is gone. */
export const addedTo = (before: string, {ahead, behind}: Typed): string => {
  const place = before.length - behind.length;
  return place >= 0 && ahead.slice(0, place) + behind === before ? ahead.slice(place) : '';
};

/** The single key that makes one text of another. */
export const keyBetween = (before: string, now: Typed): string | undefined => {
  const {ahead, behind, isForward} = now;
  const added = addedTo(before, now);
  if (added.length === 1) return added;
  const isShorter = before.length === ahead.length + behind.length + 1;
  const isDeleted = isShorter && before.startsWith(ahead) && before.endsWith(behind);
  return isDeleted ? (isForward ? DELETE : BACKSPACE) : undefined;
};

/** Where the text begins to be another one. */
const startOfChange = (before: string, typed: string): number => {
  let start = 0;
  while (start < before.length && typed[start] === before[start]) start++;
  return start;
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
