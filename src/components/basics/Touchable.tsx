/*
 * Wraps TouchableOpacity so that a press reaches the handler only if the surrounding ReachContext
 * takes it, and then goes through pressOnce. Callers can override the role and the opacity, but
 * not this check.
 */
import {use, useState, type Ref} from 'react';
import {
  TouchableOpacity,
  type GestureResponderEvent,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import {pressOnce} from '../../core/pressOnce';
import {ReachContext} from '../../platform/reach';
import {pressedBySpace} from '../../platform/spaceKey';

type PressHandler = (event: GestureResponderEvent) => unknown;

interface TouchableProps extends Omit<TouchableOpacityProps, 'onPress'> {
  ref?: Ref<View>;
  /** Further presses do nothing until the promise that it returns has ended. */
  onPress?: PressHandler;
}

/** Whatever can be pressed. */
export const Touchable = ({onPress, ...props}: TouchableProps) => {
  const reach = use(ReachContext);
  // Made once and kept for all renders, since a new wrapper would know nothing of a press under
  // way. The handler is an argument, so the latest onPress runs.
  const [press] = useState(() =>
    pressOnce((handler: PressHandler, event: GestureResponderEvent) => handler(event)),
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      {...pressedBySpace}
      {...props}
      onPress={
        onPress && (event => (reach.takesPress(event.currentTarget) ? void press(onPress, event) : undefined))
      }
    />
  );
};
