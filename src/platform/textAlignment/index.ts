import type {AlignText} from './types';

/** The phone mirrors left and right itself. */
export const alignText: AlignText = edge => (edge === 'start' ? 'left' : 'right');
