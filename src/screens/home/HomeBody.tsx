/*
 * Lays out the home page for customers without the favourites menu: a fixed top row, and below it
 * a scrolling page with the large logo and the menus. Scrolling writes the offset into the
 * caller's animated value, which fades the logo here and drives the heading of HomeTopRow.
 */
import type {ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useNativeDriver} from '../../platform/animation';
import {CustomerImages} from '../../theme/CustomerImages';

interface HomeBodyProps {
  children: ReactNode;
  topRow: ReactNode;
  /**
   * Has to be the same value that the top row gets, or the two logos would fade out of step.
   */
  scroll: Animated.Value;
}

/** The menus lie open below the bank's logo. */
export const HomeBody = ({children, topRow, scroll}: HomeBodyProps) => {
  const {bottom} = useSafeAreaInsets();
  // At an offset of 30 the opacity is 1 - 30/75 = 0.6. The clamp keeps it at 0 beyond 75 and at 1
  // when the page is pulled down.
  const opacity = scroll.interpolate({inputRange: [0, 75], outputRange: [1, 0], extrapolate: 'clamp'});
  return (
    <>
      {topRow}
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scroll}}}], {useNativeDriver})}
        contentContainerStyle={{paddingBottom: bottom}}
      >
        <Animated.Image
          source={CustomerImages.logoLarge}
          resizeMode="contain"
          style={[styles.logo, {opacity}]}
        />
        {children}
      </Animated.ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  logo: {alignSelf: 'center', width: 200, height: 100, marginTop: 10, marginBottom: 40},
});
