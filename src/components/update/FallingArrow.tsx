import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Icon} from '../basics/Icon';

const DURATION = 1600;
/** Distance from the middle at which an arrow disappears and the next one appears. */
const REACH = 34;

/** Arrows that fall into the phone, one after the other. While `isPlaying` is false, one rests in the middle. */
export const FallingArrow = ({isPlaying}: {isPlaying: boolean}) => {
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPlaying) return undefined;
    const easing = Easing.inOut(Easing.cubic);
    const cycle = Animated.loop(
      Animated.timing(fall, {toValue: 1, duration: DURATION, easing, useNativeDriver}),
    );
    cycle.start();
    return () => {
      cycle.stop();
      fall.setValue(0);
    };
  }, [fall, isPlaying]);

  // Leaves at the bottom and comes in again at the top.
  const translateY = fall.interpolate({inputRange: [0, 0.5, 0.5, 1], outputRange: [0, REACH, -REACH, 0]});
  const opacity = fall.interpolate({inputRange: [0, 0.5, 1], outputRange: [1, 0, 1]});
  return (
    <View style={styles.screen}>
      <Animated.View style={{opacity, transform: [{translateY}]}}>
        <Icon icon={Icons.bpms.downloadFile} size={26} color={CustomerColors.primary} resizable={false} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  /** Position of the phone's screen in the picture. */
  screen: {
    position: 'absolute',
    top: 14,
    width: 44,
    height: 77,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
