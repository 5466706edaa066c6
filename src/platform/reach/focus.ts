import {AccessibilityInfo, Keyboard, TextInput} from 'react-native';
import type {MoveFocusTo, WithdrawFocus} from './types';

export const withdrawFocus: WithdrawFocus = (_, lastPressed) => {
  Keyboard.dismiss();
  return () => {
    // Once the phone has drawn that it is in reach again.
    if (lastPressed) setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(lastPressed, 'focus'));
  };
};

export const moveFocusTo: MoveFocusTo = view => {
  const isTyping = TextInput.State.currentlyFocusedInput() !== null;
  if (view && !isTyping) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
