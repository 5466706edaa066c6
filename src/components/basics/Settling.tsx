import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSettled} from '../../platform/useSettled';

interface SettlingProps {
  /** Changes whenever something else to press takes the place of what was there. */
  step: string | number;
  children: ReactNode;
}

/** Takes no touches for a moment after each change: the second of two quick taps isn't meant for what has just come. */
export const Settling = ({step, children}: SettlingProps) => (
  // Without `collapsable` a phone takes the content out and puts it back when it settles.
  <View collapsable={false} pointerEvents={useSettled(String(step)) ? undefined : 'none'}>
    {children}
  </View>
);
