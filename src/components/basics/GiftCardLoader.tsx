/*
 * Draws a gift card with a ribbon and a bow, which rocks while a shine passes over it. One
 * animated value runs evenly from 0 to 1 and starts over; both the tilt and the shine are read
 * from it, so they stay in step. The card is mounted only while something is loading, so no
 * animation runs otherwise.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';

interface GiftCardLoaderProps {
  loading?: boolean;
  width?: number;
  height?: number;
}

/**
 * Milliseconds for one rocking to both sides and one pass of the shine.
 */
const CYCLE = 1800;
/** Height of the card as a part of its width. */
const SHAPE = 0.63;

const Card = ({width, height}: Required<Omit<GiftCardLoaderProps, 'loading'>>) => {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const cycle = Animated.loop(
      Animated.timing(time, {toValue: 1, duration: CYCLE, easing: Easing.linear, useNativeDriver}),
    );
    cycle.start();
    return () => cycle.stop();
  }, [time]);

  // The card takes at most 80% of the width and of the height, whichever is tighter. In 100 by 100
  // it is 80 wide and 50.4 high; in 300 by 100 the height decides, and it is about 127 wide and 80
  // high.
  const cardWidth = Math.min(width * 0.8, (height * 0.8) / SHAPE);
  const cardHeight = cardWidth * SHAPE;
  const ribbon = cardWidth * 0.09;
  const loop = cardWidth * 0.2;
  // Begins and ends at 0 degrees, so the card doesn't jump when the cycle starts over.
  const rotate = time.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: ['0deg', '-4deg', '0deg', '4deg', '0deg'],
  });
  // The shine crosses in the first 60% of the cycle, 1080 ms, and rests at the far end for the
  // other 720 ms.
  const translateX = time.interpolate({
    inputRange: [0, 0.6, 1],
    outputRange: [-cardWidth, cardWidth, cardWidth],
  });
  // The loops stand on the upper edge of the level ribbon and meet at the middle of the upright
  // one. On a card 80 wide that is at 27.6 from the left.
  const bow = {width: loop, height: loop, borderWidth: ribbon * 0.5, top: cardHeight * 0.4 - loop};
  const crossing = cardWidth * 0.3;
  return (
    <View
      role="progressbar"
      aria-live="polite"
      aria-label={i18n('giftCard.gettingImageData')}
      style={[styles.canvas, {width, height}]}
    >
      <Animated.View
        style={[
          styles.card,
          {width: cardWidth, height: cardHeight, borderRadius: cardWidth * 0.08, transform: [{rotate}]},
        ]}
      >
        <View style={[styles.ribbon, {left: crossing, width: ribbon, height: '100%'}]} />
        <View style={[styles.ribbon, {top: cardHeight * 0.4, width: '100%', height: ribbon}]} />
        <View style={[styles.loop, styles.leftLoop, bow, {left: crossing + ribbon / 2 - loop}]} />
        <View style={[styles.loop, styles.rightLoop, bow, {left: crossing + ribbon / 2}]} />
        <Animated.View
          style={[styles.shine, {width: cardWidth * 0.25, transform: [{translateX}, {skewX: '-20deg'}]}]}
        />
      </Animated.View>
    </View>
  );
};

/** The pictures of gift cards are on their way. It takes no room while nothing is. */
export const GiftCardLoader = ({loading = false, width = 100, height = 100}: GiftCardLoaderProps) =>
  loading ? <Card width={width} height={height} /> : null;

const styles = StyleSheet.create({
  canvas: {alignItems: 'center', justifyContent: 'center'},
  card: {overflow: 'hidden', backgroundColor: CustomerColors.primary},
  ribbon: {position: 'absolute', backgroundColor: Colors.favourite},
  loop: {position: 'absolute', borderColor: Colors.favourite},
  // Round except for the corner at which the bow is tied.
  leftLoop: {borderRadius: 100, borderBottomRightRadius: 0},
  rightLoop: {borderRadius: 100, borderBottomLeftRadius: 0},
  shine: {position: 'absolute', height: '100%', backgroundColor: Colors.transparentWhite},
});
