import {isRtl} from '../../store/screenInView';

/**
 * How far a Latin text must move down to be centred in its line, next to icons: the font is made for Persian, and its
 * Latin letters stand higher. Rounded, because fractions blur the letters.
 */
export const latinDrop = (fontSize: number): number => (isRtl() ? 0 : Math.round(fontSize * 0.14));
