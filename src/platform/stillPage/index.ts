import type {KeepPageStill} from './types';

/** On the phone a page doesn't scroll while something else has the touch. */
export const keepPageStill: KeepPageStill = () => () => undefined;
