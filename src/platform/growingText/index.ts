import type {GrowingText} from './types';

/** The phone's inputs do so by themselves. */
export const growingText: GrowingText = {};
