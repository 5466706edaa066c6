import type {GrowingText} from './types';

export const growingText = {fieldSizing: 'content'} as GrowingText;
