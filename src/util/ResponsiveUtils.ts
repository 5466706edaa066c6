import {PixelRatio} from 'react-native';

/** Callers choose smaller icons, paddings and fonts on such a screen. */
export const isSmallScreen = (): boolean => PixelRatio.get() <= 1.5;

export const ResponsiveUtils = {isSmallScreen};
