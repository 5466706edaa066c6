import {AccessibilityInfo, Keyboard, TextInput} from 'react-native';
import type {MoveFocusInto, WithdrawFocus} from './types';

export const withdrawFocus: WithdrawFocus = (_, lastPressed) => {
  Keyboard.dismiss();
  return () => {
    // Once the phone has drawn that it is in reach again.
    if (lastPressed) setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(lastPressed, 'focus'));
  };
};

export const moveFocusInto: MoveFocusInto = (view, title) => {
  const target = title ?? view;
  const isTyping = TextInput.State.currentlyFocusedInput() !== null;
  if (target && !isTyping) AccessibilityInfo.sendAccessibilityEvent(target, 'focus');
};
