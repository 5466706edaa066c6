import {AccessibilityInfo, Platform} from 'react-native';
import type {Announce} from './types';

export const announce: Announce = text =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});

/** For what appears in a view with `aria-live`, which Android reads out by itself. */
export const announceLive: Announce = text => {
  if (Platform.OS === 'ios') announce(text);
};
