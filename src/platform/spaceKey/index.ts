import type {PressedBySpace} from './types';

/** Not needed on a phone: the system does this itself. */
export const pressedBySpace: PressedBySpace = {};
