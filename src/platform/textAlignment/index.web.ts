import {isRtl} from '../layoutDirection';
import type {AlignText} from './types';

export const alignText: AlignText = edge => ((edge === 'start') === isRtl() ? 'right' : 'left');

export const alignInput = alignText;
