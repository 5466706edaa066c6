import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from '../../platform/animation';

/** A style that moves a view sideways through `offsets` each time `shakes` grows. */
export const useShake = (shakes: number, offsets: readonly number[]) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (shakes === 0) return;
    progress.setValue(0);
    const shake = Animated.spring(progress, {toValue: 1, friction: 3, tension: 10, useNativeDriver});
    shake.start(({finished}) => finished && progress.setValue(0));
    return () => shake.stop();
  }, [shakes, progress]);

  const times = offsets.map((_, index) => index / (offsets.length - 1));
  return {transform: [{translateX: progress.interpolate({inputRange: times, outputRange: [...offsets]})}]};
};
