import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '../../platform/animation';

/** The one way in which things move and fade here: quick at first, then calm. */
export const glide = (
  value: Animated.Value,
  toValue: number,
  duration: number,
): Animated.CompositeAnimation =>
  Animated.timing(value, {toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver});

/** Back to a resting place after a finger has let go. */
export const settle = (value: Animated.Value, toValue: number): Animated.CompositeAnimation =>
  Animated.spring(value, {toValue, useNativeDriver});
