import {isRtl} from '../layoutDirection';
import type {AlignText} from './types';

/** In a right-to-left layout, the phone swaps left and right for texts by itself. */
export const alignText: AlignText = edge => (edge === 'start' ? 'left' : 'right');

/** For inputs it doesn't: left is always the left edge of the screen. */
export const alignInput: AlignText = edge => ((edge === 'start') === isRtl() ? 'right' : 'left');
