import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';

interface FoldingProps {
  isOpen: boolean;
  /** In milliseconds. */
  duration: number;
  children: ReactNode;
}

/** Makes room for its content, as much as that needs, and takes it back; what stands below follows. */
export const Folding = ({isOpen, duration, children}: FoldingProps) => {
  const [openness] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);
  useEffect(() => {
    const movement = Animated.timing(openness, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      // The system can't animate heights beside the code.
      useNativeDriver: false,
    });
    movement.start(({finished}) => {
      if (finished && !isOpen) setDrawn(false);
    });
    return () => movement.stop();
  }, [openness, isOpen, duration]);
  return (
    <Animated.View style={[styles.window, {height: Animated.multiply(openness, height)}]}>
      {isDrawn && (
        <View
          style={styles.content}
          pointerEvents={isOpen ? 'auto' : 'none'}
          onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  // As high as it needs, even while the window has no height.
  content: {position: 'absolute', top: 0, width: '100%'},
});
