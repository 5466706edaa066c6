import {useLayoutEffect, useRef, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {hidden, keepFocusOut} from './reach';

/** Open to the customer, or in sight but out of reach, or neither. */
export type Reach = 'open' | 'inSight' | 'hidden';

interface Props {
  reach: Reach;
  /** Touches beside its content go to the layer below. */
  letsTouchesThrough?: boolean;
  children: ReactNode;
}

/** Fills its parent, above the layers before it. */
export const Layer = ({reach, letsTouchesThrough = false, children}: Props) => {
  const view = useRef<View>(null);
  const closed = reach !== 'open';
  useLayoutEffect(() => keepFocusOut(view.current, closed), [closed]);
  return (
    <View
      ref={view}
      aria-hidden={closed}
      pointerEvents={closed ? 'none' : letsTouchesThrough ? 'box-none' : 'auto'}
      style={[StyleSheet.absoluteFill, reach === 'hidden' && hidden]}
    >
      {children}
    </View>
  );
};
