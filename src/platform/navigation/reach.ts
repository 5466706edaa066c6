import type {View, ViewStyle} from 'react-native';

export const hidden: ViewStyle = {opacity: 0};

/** Nothing outside shows, and nothing scrolls into view. */
export const clipped: ViewStyle = {overflow: 'hidden'};

/** Touches and screen readers are kept out by the view's properties; there is no keyboard focus to keep out. */
export const keepFocusOut: (view: View | null, out: boolean) => void = () => undefined;
