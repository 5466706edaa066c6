import type {ViewStyle} from 'react-native';

export const hidden: ViewStyle = {opacity: 0};

/** Hides what is outside the edges, and doesn't scroll to it. */
export const clipped: ViewStyle = {overflow: 'hidden'};
