const LEFT_TO_RIGHT = '\u2066';
const END = '\u2069';

/**
 * Phone or fax numbers as they are drawn. The bank may join several by a word: each number runs from left to right, and
 * the line as its words do.
 */
export const phoneText = (numbers: string): string =>
  numbers.replace(/[+(]?\p{Nd}(?:[\p{Nd}\s()./-]*[\p{Nd})])?/gu, number => LEFT_TO_RIGHT + number + END);
