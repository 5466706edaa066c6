import {PixelRatio} from 'react-native';

/** The size of something that holds text: it grows with the text size that the customer has set on the phone. */
export const forText = (size: number): number => size * Math.max(1, PixelRatio.getFontScale());

/** Then a label and its value may need a line each: beside each other, numbers would break. */
export const hasLargeText = PixelRatio.getFontScale() > 1.3;
