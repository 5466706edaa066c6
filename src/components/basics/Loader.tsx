import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';

interface LoaderProps {
  loading?: boolean;
  width?: number;
  height?: number;
  color?: 'dark' | 'light';
  /** By which tests find it. */
  accessibilityLabel?: string;
}

const DARK_DOTS = '#000066';
/** The places of the four dots along the row, from its centre; in parts of its half length. */
const PLACES = [-1, -1 / 3, 1 / 3, 1];

/** Eases in, runs a little too far and springs back. */
const springy = Easing.bezier(0.5, 0, 0.25, 1.35);
const turnTo = (turn: Animated.Value, toValue: number) =>
  Animated.timing(turn, {toValue, duration: 750, easing: springy, useNativeDriver});

type DotsProps = Required<Pick<LoaderProps, 'width' | 'height' | 'color'>>;

const Dots = ({width, height, color}: DotsProps) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rest = Animated.delay(750);
    const cycle = Animated.loop(Animated.sequence([turnTo(turn, 1), rest, turnTo(turn, 0), rest]));
    cycle.start();
    return () => cycle.stop();
  }, [turn]);

  const room = Math.min(width, height);
  const size = Math.max(5, room * 0.1);
  const reach = room * 0.32;
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  return (
    <Animated.View style={[styles.canvas, {transform: [{rotate}]}]}>
      {PLACES.map(place => {
        // Half-way round the dots draw together, so that their ways are curves.
        const translateX = turn.interpolate({
          inputRange: [0, 0.5, 1],
          outputRange: [place * reach, place * reach * 0.6, place * reach],
        });
        const look = {width: size, height: size, borderRadius: size / 2};
        const backgroundColor = color === 'light' ? Colors.white : DARK_DOTS;
        return (
          <Animated.View
            key={place}
            style={[styles.dot, look, {backgroundColor, transform: [{translateX}]}]}
          />
        );
      })}
    </Animated.View>
  );
};

/** Something is on its way. It takes no room while nothing is. */
export const Loader = ({
  loading = false,
  width = 100,
  height = 100,
  color = 'dark',
  accessibilityLabel,
}: LoaderProps) => {
  if (!loading) return null;
  const heard = i18n('general.pleaseWait');
  return (
    <View
      accessible
      role="progressbar"
      aria-live="polite"
      accessibilityLabel={accessibilityLabel ?? heard}
      accessibilityHint={accessibilityLabel && heard}
      style={[styles.canvas, styles.place, {width, height}]}
    >
      <Dots width={width} height={height} color={color} />
    </View>
  );
};

const styles = StyleSheet.create({
  canvas: {alignItems: 'center', justifyContent: 'center'},
  place: {alignSelf: 'center'},
  dot: {position: 'absolute'},
});
