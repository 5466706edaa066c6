/** What the field itself puts between digits. */
const SEPARATORS = /[,\s]/g;

export const countTyped = (text: string): number => text.replace(SEPARATORS, '').length;

const commonEnd = (a: string, b: string): string => {
  let length = 0;
  while (length < a.length && a.at(-1 - length) === b.at(-1 - length)) length++;
  return a.slice(a.length - length);
};

export interface Change {
  /** What the field showed, and the caret's place in it. */
  before: string;
  caret: number;
  /** Whether a part of it was selected, and has been replaced. */
  isSelected?: boolean;
  /** What the customer made of it. */
  typed: string;
}

/**
 * The place of the caret in what the field shows once it has set its separators again: behind the character typed last.
 */
export const placeCaret = ({before, caret, typed}: Change, shown: string): number => {
  const charactersBehind = countTyped(commonEnd(before.slice(caret), typed));
  let place = shown.length;
  while (place > 0 && countTyped(shown.slice(place - 1)) <= charactersBehind) place--;
  // The Delete key has removed only a separator, which the field puts back. Move the caret behind it, or the key would
  // never get further.
  const isDeleted = countTyped(typed) === countTyped(before) && typed.length < before.length;
  if (isDeleted && typed.startsWith(before.slice(0, caret)))
    while (/[,\s]/.test(shown.charAt(place))) place++;
  return place;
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

/** Puts another character in the place of the one that was typed. */
export const replaceKey = (before: string, typed: string, character: string): string => {
  const key = startOfChange(before, typed);
  return typed.slice(0, key) + character + typed.slice(key + 1);
};

/** The part of `typed` that is new compared with `before`. */
export const insertedText = (before: string, typed: string): string => {
  const start = startOfChange(before, typed);
  const end = commonEnd(before.slice(start), typed.slice(start)).length;
  return typed.slice(start, typed.length - end);
};

/** What was typed or pasted at the caret, or at either end. Empty if any of the text was replaced. */
export const addedText = ({before, caret, typed}: Change): string => {
  if (isOneKey(before, typed)) return insertedText(before, typed);
  if (typed.length <= before.length) return '';
  // The caret may still be where a longer text had it.
  const place = [Math.min(caret, before.length), before.length, 0].find(
    start => typed.startsWith(before.slice(0, start)) && typed.endsWith(before.slice(start)),
  );
  return place === undefined ? '' : typed.slice(place, place + typed.length - before.length);
};

/** Puts what was added to a secret at its end, wherever the caret stands: nobody can aim among dots. */
export const addAtEnd = (change: Change): Change => {
  const {before, isSelected} = change;
  const added = isSelected ? '' : addedText(change);
  return added === '' ? change : {before, caret: before.length, typed: before + added};
};
