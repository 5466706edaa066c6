import {PixelRatio} from 'react-native';

/** The height of something that holds text: it grows with the text size that the customer has set on the phone. */
export const forText = (height: number): number => height * Math.max(1, PixelRatio.getFontScale());
