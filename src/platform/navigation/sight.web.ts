import type {ViewStyle} from 'react-native';

/** Unlike a transparent view, a hidden one holds nothing that can be focused. */
export const hidden = {visibility: 'hidden'} as ViewStyle;

/** The browser scrolls to a focused field even where `overflow: hidden` forbids it to the user. */
export const clipped = {overflow: 'clip'} as unknown as ViewStyle;
