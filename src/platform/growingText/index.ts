import type {GrowingText} from './types';

/** On a phone, inputs grow without any style. */
export const growingText: GrowingText = {};
