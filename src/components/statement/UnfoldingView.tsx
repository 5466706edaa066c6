import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, StyleSheet} from 'react-native';
import {forText} from '../../theme/forText';

const HEIGHT = 170;

interface UnfoldingViewProps {
  isOpen: boolean;
  onFolded: () => void;
  children: ReactNode;
}

/** Opens and closes the details below a row by animating their height. */
export const UnfoldingView = ({isOpen, onFolded, children}: UnfoldingViewProps) => {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(height, {
      toValue: isOpen ? forText(HEIGHT) : 0,
      duration: isOpen ? 250 : 100,
      easing: Easing.out(Easing.cubic),
      // The native driver can't animate heights.
      useNativeDriver: false,
    });
    movement.start(({finished}) => {
      if (finished && !isOpen) onFolded();
    });
    return () => movement.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new `onFolded` must not start the animation again
  }, [height, isOpen]);
  return <Animated.View style={[styles.window, {height}]}>{isOpen && children}</Animated.View>;
};

const styles = StyleSheet.create({window: {overflow: 'hidden'}});
