import {useEffect, useState, type ReactNode} from 'react';
import {Animated, type StyleProp, type TextStyle} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {CustomText} from '../basics/CustomText';

const OFFSETS = [0, 2, -3, 4, -4, 3, -3, 4, -5, 2, 0];
const TIMES = OFFSETS.map((_, index) => index / 10);

interface ShakingTextProps {
  /** The text shakes each time this grows. */
  shakes: number;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const ShakingText = ({shakes, style, children}: ShakingTextProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (shakes === 0) return;
    progress.setValue(0);
    const shake = Animated.spring(progress, {toValue: 1, friction: 3, tension: 10, useNativeDriver});
    shake.start(({finished}) => finished && progress.setValue(0));
    return () => shake.stop();
  }, [shakes, progress]);

  const translateX = progress.interpolate({inputRange: TIMES, outputRange: OFFSETS});
  return (
    <Animated.View aria-live="polite" style={{transform: [{translateX}]}}>
      <CustomText style={style}>{children}</CustomText>
    </Animated.View>
  );
};
