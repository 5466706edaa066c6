/*
 * Runs a single value from 0 to 1 in 900 ms when the component mounts, and derives the scales of
 * both the disc and the tick from it. Unmounting stops it.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Icon} from './Icon';

/** A disc grows, then the tick on it. It plays once. */
export const SuccessAnimation = ({size = 100}: {size?: number}) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const play = Animated.timing(progress, {
      toValue: 1,
      duration: 900,
      easing: Easing.linear,
      useNativeDriver,
    });
    play.start();
    return () => play.stop();
  }, [progress]);
  // Scales from 0 to 1.12 and back to 1 within a part of the run. The disc's grow(0, 0.6) peaks at
  // 0.45, after 405 ms, and rests from 540 ms; clamping holds it there. Each part must last longer
  // than 0.15, or the input range would not ascend.
  const grow = (from: number, to: number) =>
    progress.interpolate({
      inputRange: [from, to - 0.15, to],
      outputRange: [0, 1.12, 1],
      extrapolate: 'clamp',
    });
  const place = {width: size, height: size, borderRadius: size / 2};
  return (
    <Animated.View style={[styles.disc, place, {transform: [{scale: grow(0, 0.6)}]}]}>
      <Animated.View style={{transform: [{scale: grow(0.4, 1)}]}}>
        <Icon icon={Icons.tick} size={size * 0.5} color={Colors.white} resizable={false} />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.succeedTextColor,
  },
});
