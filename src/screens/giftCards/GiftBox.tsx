/*
 * Draws a gift box from plain views and animates it with a single clock. The clock rises evenly
 * from 0 to the number of runs, and each moving style is derived from its fraction, so the lid and
 * all bursts stay in step without timers of their own. The effect starts the clock on mounting and
 * stops it on unmounting.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {Colors} from '../../theme/Colors';

/** The length of one run, in milliseconds. */
const DURATION = 2900;
/**
 * The clock ends at 2 after 2 * 2900 = 5800 ms.
 */
const RUNS = 2;
const BURSTS = 14;
/**
 * Six rays stand 360 / 6 = 60 degrees apart. Each is turned first and then shifted by 7, so the
 * shift follows its own direction outwards.
 */
const RAYS = 6;

interface GiftBoxProps {
  /** Called when the animation has ended. */
  onRest?: () => void;
}

/** A present whose lid springs up while sparks fly around it: twice, then it rests. */
export const GiftBox = ({onRest}: GiftBoxProps) => {
  // Created lazily and kept in state, so that renders share one clock instead of starting from a
  // new value.
  const [time] = useState(() => new Animated.Value(0));
  // Depends on onRest: another function stops the film and starts a new one, which again takes the
  // full duration. Callers should therefore pass a stable function.
  useEffect(() => {
    // No loop: phones don't tell when one has ended.
    const film = Animated.timing(time, {
      toValue: RUNS,
      duration: RUNS * DURATION,
      easing: Easing.linear,
      useNativeDriver,
    });
    // Stopping the film also calls this, with finished false, so unmounting doesn't count as
    // coming to rest.
    film.start(({finished}) => finished && onRest?.());
    return () => film.stop();
  }, [time, onRest]);

  // Maps the fraction of the current run to a style value: at time 1.3 the lid is where it was at
  // 0.3. When the clock ends at exactly 2 the fraction is 0, so the first output is also the final
  // pose and has to show the box at rest. Clamping holds the outer values before the first and
  // after the last point.
  const along = <Value extends number | string>(inputRange: number[], outputRange: Value[]) =>
    Animated.modulo(time, 1).interpolate({
      inputRange,
      outputRange: outputRange as number[] | string[],
      extrapolate: 'clamp',
    });
  // The lid dips by 4, jumps to 26 above its place at 0.3, wobbles and has settled by 0.7. The
  // shift comes before the rotation so that it stays vertical while the lid is tilted.
  const lid = [
    {translateY: along([0, 0.12, 0.3, 0.5, 0.6, 0.7], [0, 4, -26, -18, 2, 0])},
    {rotate: along([0.2, 0.3, 0.38, 0.46, 0.54, 0.62], ['0deg', '-9deg', '7deg', '-4deg', '2deg', '0deg'])},
  ];
  return (
    <View aria-hidden style={styles.stage}>
      {Array.from({length: BURSTS}, (_, index) => {
        // Staggers the bursts: number 7 begins at 7 / 14 * 0.66 = 0.33, is brightest at 0.43 and
        // gone at 0.63. The last begins at about 0.61 and ends at about 0.91, before the run is
        // over; a larger factor could cut it off.
        const begin = (index / BURSTS) * 0.66;
        // In radians, about 137 degrees, so that successive bursts appear far apart on the ellipse
        // around the box. Number 1 lands at about left 32, top 92.
        const turn = index * 2.4;
        return (
          <Animated.View
            key={index}
            style={[
              styles.burst,
              {
                left: 85 + 72 * Math.cos(turn),
                top: 60 + 48 * Math.sin(turn),
                opacity: along([begin, begin + 0.1, begin + 0.3], [0, 1, 0]),
                transform: [{scale: along([begin, begin + 0.3], [0.2, 1.2])}],
              },
            ]}
          >
            {Array.from({length: RAYS}, (_ray, ray) => (
              <View
                key={ray}
                style={[
                  styles.ray,
                  {transform: [{rotate: `${(ray * 360) / RAYS}deg`}, {translateY: -7}]},
                  index % 2 === 1 && styles.otherRay,
                ]}
              />
            ))}
          </Animated.View>
        );
      })}
      <View style={styles.shadow} />
      <View style={styles.box}>
        <View style={styles.ribbon} />
      </View>
      <Animated.View style={[styles.lid, {transform: lid}]}>
        <View style={[styles.bow, styles.leftBow]} />
        <View style={[styles.bow, styles.rightBow]} />
        <View style={styles.cover}>
          <View style={styles.ribbon} />
        </View>
      </Animated.View>
    </View>
  );
};

/**
 * A burst has no size, so its position is its centre, and the offsets of a ray (-1, -3) centre its
 * 2 by 6 shape on that point. Box, lid and shadow share the middle line at 85, and the resting lid
 * overlaps the box by 2.
 */
const styles = StyleSheet.create({
  // A present looks alike from both sides.
  stage: {width: 170, height: 130, direction: 'ltr'},
  burst: {position: 'absolute', width: 0, height: 0},
  ray: {
    position: 'absolute',
    left: -1,
    top: -3,
    width: 2,
    height: 6,
    borderRadius: 1,
    backgroundColor: Colors.orange,
  },
  otherRay: {backgroundColor: Colors.shareButton},
  shadow: {
    position: 'absolute',
    left: 40,
    bottom: 4,
    width: 90,
    height: 10,
    borderRadius: 50,
    backgroundColor: Colors.divider,
  },
  box: {
    position: 'absolute',
    left: 50,
    bottom: 10,
    alignItems: 'center',
    width: 70,
    height: 48,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: Colors.failedTextColor,
  },
  lid: {position: 'absolute', left: 44, bottom: 56, alignItems: 'center', width: 82, height: 40},
  cover: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    width: 82,
    height: 18,
    borderRadius: 4,
    backgroundColor: Colors.logoutButton,
  },
  ribbon: {width: 14, height: '100%', backgroundColor: Colors.favourite},
  bow: {
    position: 'absolute',
    bottom: 16,
    width: 24,
    height: 20,
    borderWidth: 6,
    borderColor: Colors.favourite,
  },
  // Round except for the corner at which the bow is tied.
  leftBow: {left: 18, borderRadius: 12, borderBottomRightRadius: 0},
  rightBow: {right: 18, borderRadius: 12, borderBottomLeftRadius: 0},
});
