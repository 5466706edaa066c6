import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerImages} from '../../../theme/CustomerImages';
import {ScreenView} from './ScreenView';

/** The frame of the bank's main screens: its picture behind the upper part, and no bar above it. */
export const MainScreenView = ({children}: {children: ReactNode}) => (
  <ScreenView
    topBarVisible={false}
    hasMargin={false}
    paddingHorizontal={0}
    backgroundColor={Colors.white}
    contentBackgroundColor={Colors.transparent}
    safeAreaTopColor={Colors.transparent}
    backgroundImage={CustomerImages.homeHeaderBackground}
    backgroundImageOpacity={1}
    backgroundImageStyles={styles.picture}
  >
    {children}
  </ScreenView>
);

const styles = StyleSheet.create({
  picture: {height: Constants.homeScreenBackgroundHeight, resizeMode: 'stretch'},
});
