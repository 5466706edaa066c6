import {pixelRatio} from '../platform/window';

/** Callers choose smaller icons, paddings and fonts on such a screen. */
export const isSmallScreen = (): boolean => pixelRatio <= 1.5;

export const ResponsiveUtils = {isSmallScreen};
