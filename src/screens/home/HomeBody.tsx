import type {ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Fade} from '../../components/basics/Fade';
import {useNativeDriver} from '../../platform/animation';
import {Constants} from '../../theme/Constants';
import {CustomerImages} from '../../theme/CustomerImages';

interface HomeBodyProps {
  children: ReactNode;
  topRow: ReactNode;
  scroll: Animated.Value;
}

/** The menus lie open below the bank's logo. */
export const HomeBody = ({children, topRow, scroll}: HomeBodyProps) => {
  const along = (distance: number, outputRange: [number, number]) =>
    scroll.interpolate({inputRange: [0, distance], outputRange, extrapolate: 'clamp'});
  return (
    <>
      <Fade edge="top" height={Constants.homeScreenBackgroundHeight} style={{opacity: along(50, [0, 1])}} />
      {topRow}
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scroll}}}], {useNativeDriver})}
      >
        <Animated.Image
          source={CustomerImages.logoLarge}
          resizeMode="contain"
          style={[styles.logo, {opacity: along(75, [1, 0])}]}
        />
        {children}
      </Animated.ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  logo: {alignSelf: 'center', width: 200, height: 100, marginTop: 10, marginBottom: 40},
});
