/*
 * Two animations meet here on nested views: the image drops in and appears once on mounting, while
 * the view around it fades with the scroll. Kept apart, the two opacities multiply instead of one
 * overwriting the other.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {glide} from '../../../components/basics/motion';
import {CustomerImages} from '../../../theme/CustomerImages';

/** The bank's logo drops into its place, and fades as the page scrolls. */
export const MainLogo = ({scroll}: {scroll: Animated.Value}) => {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => glide(presence, 1, 500).start(), [presence]);
  // At scroll 25 the opacity is 0.5, and from 50 on it stays 0.
  const opacity = scroll.interpolate({inputRange: [0, 50], outputRange: [1, 0], extrapolate: 'clamp'});
  const translateY = presence.interpolate({inputRange: [0, 1], outputRange: [-25, 0]});
  return (
    <Animated.View style={[styles.place, {opacity}]}>
      <Animated.Image
        source={CustomerImages.logoLarge}
        resizeMode="contain"
        fadeDuration={0}
        style={[styles.logo, {opacity: presence, transform: [{translateY}]}]}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: {alignSelf: 'center', marginTop: 10, marginBottom: 40},
  logo: {width: 200, height: 100},
});
