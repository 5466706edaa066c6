/*
 * Explains in words and with a looping picture how an entry becomes a favourite. One value runs
 * evenly from 0 to 1 in three seconds, and the entry's opacity, position and scale are all read
 * from it, so they can't drift apart.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {i18n} from '../../../i18n/i18n';
import {useNativeDriver} from '../../../platform/animation';
import {Colors} from '../../../theme/Colors';
import {isSmallScreen} from '../../../util/ResponsiveUtils';
import {FavouriteCircle} from './FavouriteCircle';

/** An animation that shows how to drag an entry to the favourites. */
const Guide = () => {
  const size = isSmallScreen() ? 120 : 172;
  // Kept in state, so a new render goes on with the same value instead of starting over.
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const play = Animated.loop(
      Animated.timing(time, {toValue: 1, duration: 3000, easing: Easing.linear, useNativeDriver}),
    );
    play.start();
    // Without the stop the loop would run on after the help is closed.
    return () => play.stop();
  }, [time]);
  const along = (inputRange: number[], outputRange: number[]) => time.interpolate({inputRange, outputRange});
  // Where the entry starts, measured from the top. In a square of 120 it goes from 70 to 8 between
  // 900 and 2100 ms, passing 39 halfway; it has faded out when the loop jumps back.
  const way = size - 50;
  return (
    <View aria-hidden style={{width: size, height: size}}>
      <View style={[styles.bar, {height: size * 0.4}]} />
      <Animated.View
        style={[
          styles.entry,
          {
            opacity: along([0, 0.08, 0.9, 1], [0, 1, 1, 0]),
            transform: [
              {translateY: along([0, 0.3, 0.7, 1], [way, way, 8, 8])},
              {scale: along([0, 0.15, 0.3, 0.7, 0.8, 1], [0.7, 0.7, 0.85, 0.85, 0.7, 0.7])},
            ],
          },
        ]}
      >
        <FavouriteCircle icon="transfer" color="darkGreen" />
      </Animated.View>
    </View>
  );
};

export const FavouritesHelp = () => (
  <View style={styles.help}>
    <CustomText style={styles.text}>{i18n('favorite.guideFavorites')}</CustomText>
    <Guide />
  </View>
);

const styles = StyleSheet.create({
  help: {alignItems: 'center', gap: 20, paddingBottom: 10},
  text: {fontSize: 15, lineHeight: 28, textAlign: 'center', color: Colors.textDark},
  bar: {borderWidth: 2, borderStyle: 'dashed', borderColor: Colors.lightGray, borderRadius: 15},
  entry: {position: 'absolute', top: 0, alignSelf: 'center'},
});
