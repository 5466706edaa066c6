import type {ReactNode} from 'react';
import {StyleSheet, type Animated} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerImages} from '../../../theme/CustomerImages';
import {ScreenView} from './ScreenView';

interface MainScreenViewProps {
  children: ReactNode;
  /** How far the page has scrolled: the picture makes way for what comes. */
  scroll?: Animated.Value;
}

/**
 * The frame of the bank's main screens: its picture behind the upper part, and no bar above it. What scrolls in it goes
 * on behind the home indicator.
 */
export const MainScreenView = ({children, scroll}: MainScreenViewProps) => (
  <ScreenView
    topBarVisible={false}
    hasMargin={false}
    paddingHorizontal={0}
    backgroundColor={Colors.white}
    contentBackgroundColor={Colors.transparent}
    safeAreaTopColor={Colors.transparent}
    reachesBottom
    backgroundImage={CustomerImages.homeHeaderBackground}
    backgroundImageOpacity={
      scroll?.interpolate({inputRange: [0, 50], outputRange: [1, 0], extrapolate: 'clamp'}) ?? 1
    }
    backgroundImageStyles={styles.picture}
  >
    {children}
  </ScreenView>
);

const styles = StyleSheet.create({
  picture: {height: Constants.homeScreenBackgroundHeight, resizeMode: 'stretch'},
});
