import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, StyleSheet} from 'react-native';
import {forText} from '../../theme/forText';

const HEIGHT = 170;

interface UnfoldingViewProps {
  isOpen: boolean;
  onFolded: () => void;
  children: ReactNode;
}

/** Makes room in a list for what belongs to one of its rows, and takes it back. */
export const UnfoldingView = ({isOpen, onFolded, children}: UnfoldingViewProps) => {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(height, {
      toValue: isOpen ? forText(HEIGHT) : 0,
      duration: isOpen ? 250 : 100,
      easing: Easing.out(Easing.cubic),
      // The system can't animate heights beside the code.
      useNativeDriver: false,
    });
    movement.start(({finished}) => {
      if (finished && !isOpen) onFolded();
    });
    return () => movement.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- who hears of it doesn't start the movement anew
  }, [height, isOpen]);
  return <Animated.View style={[styles.window, {height}]}>{isOpen && children}</Animated.View>;
};

const styles = StyleSheet.create({window: {overflow: 'hidden'}});
