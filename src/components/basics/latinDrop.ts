import {isRtl} from '../../store/screenInView';

/**
 * How far a text of this size goes down to stand on the middle of its line, where icons beside it are: the typeface,
 * made for Persian, has Latin letters higher. In whole units, which keep letters sharp.
 */
export const latinDrop = (fontSize: number): number => (isRtl() ? 0 : Math.round(fontSize * 0.14));
