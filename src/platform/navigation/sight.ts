import type {ViewStyle} from 'react-native';

export const hidden: ViewStyle = {opacity: 0};

/** Nothing outside shows, and nothing scrolls into view. */
export const clipped: ViewStyle = {overflow: 'hidden'};
