import {AccessibilityInfo, TextInput} from 'react-native';
import type {MoveFocusTo, WithdrawFocus} from './types';

const {State} = TextInput;

export const moveFocusTo: MoveFocusTo = view => {
  const isTyping = State.currentlyFocusedInput() !== null;
  if (view && !isTyping) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

export const withdrawFocus: WithdrawFocus = (view, lastPressed) => {
  const field = State.currentlyFocusedInput();
  if (field && view?.contains(field)) State.blurTextInput(field);
  return () => {
    // Wait until the phone has made the view accessible again.
    if (lastPressed) setTimeout(() => moveFocusTo(lastPressed));
  };
};
