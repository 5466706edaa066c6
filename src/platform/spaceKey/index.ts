import type {PressedBySpace} from './types';

/** The system does so by itself. */
export const pressedBySpace: PressedBySpace = {};
