import {PixelRatio} from 'react-native';

/**
 * The size of something that holds text: it grows with the text size that the customer has set on the phone, as far as
 * the text does whose `maxFontSizeMultiplier` is given.
 */
export const forText = (size: number, maxMultiplier = Infinity): number =>
  size * Math.min(Math.max(1, PixelRatio.getFontScale()), maxMultiplier);

/** Then a label and its value may need a line each: beside each other, numbers would break. */
export const hasLargeText = PixelRatio.getFontScale() > 1.3;
