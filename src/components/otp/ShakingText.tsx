import type {ReactNode} from 'react';
import {Animated, type StyleProp, type TextStyle} from 'react-native';
import {CustomText} from '../basics/CustomText';
import {useShake} from './useShake';

const OFFSETS = [0, 2, -3, 4, -4, 3, -3, 4, -5, 2, 0];

interface ShakingTextProps {
  /** The text shakes each time this grows. */
  shakes: number;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const ShakingText = ({shakes, style, children}: ShakingTextProps) => (
  <Animated.View aria-live="polite" style={useShake(shakes, OFFSETS)}>
    <CustomText style={style}>{children}</CustomText>
  </Animated.View>
);
