import {isRtl} from '../layoutDirection';
import type {AlignText} from './types';

/** The phone mirrors the left and right of texts itself. */
export const alignText: AlignText = edge => (edge === 'start' ? 'left' : 'right');

/** Those of inputs are the edges of the screen. */
export const alignInput: AlignText = edge => ((edge === 'start') === isRtl() ? 'right' : 'left');
