import {AccessibilityInfo} from 'react-native';
import type {FocusDialog} from './types';

/** A screen reader goes back by itself when the dialog has gone. */
export const focusDialog: FocusDialog = dialog => {
  if (dialog) AccessibilityInfo.sendAccessibilityEvent(dialog, 'focus');
  return () => {};
};
