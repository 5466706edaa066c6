import {PixelRatio} from 'react-native';

/**
 * The size of something that contains text: it grows with the text size that the customer has set on the phone. If the
 * text has a `maxFontSizeMultiplier`, pass the same value here.
 */
export const forText = (size: number, maxMultiplier = Infinity): number =>
  size * Math.min(Math.max(1, PixelRatio.getFontScale()), maxMultiplier);

/** For `maxFontSizeMultiplier`: the groups of a card's number stay on one line. */
export const LARGEST_CARD_NUMBER = 1.5;

/** If true, put a label and its value below each other: side by side, long numbers would break. */
export const hasLargeText = PixelRatio.getFontScale() > 1.3;

/** So many letters find room in one line of a narrow phone. */
const ONE_LINE = 28;

/**
 * Whether a value moves below its label when there is no room beside it. A number, an amount or a date does so on every
 * phone, because it would be broken in two; longer texts wrap beside their label.
 */
export const standsBelow = (value: unknown): boolean =>
  hasLargeText || (typeof value === 'string' && (value.length <= ONE_LINE || !value.includes(' ')));
