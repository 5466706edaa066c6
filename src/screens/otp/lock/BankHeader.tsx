/*
 * Draws the emblem as a picture that can be pressed but that the Tab key skips, and hands its
 * presses to a handler from serverAddressTaps.
 */
import {useState} from 'react';
import {Image, Pressable, StyleSheet} from 'react-native';
import {serverAddressTaps} from '../../../components/login/serverAddressTaps';
import {CustomerImages} from '../../../theme/CustomerImages';
import {isSmallScreen} from '../../../util/ResponsiveUtils';

/** The bank's emblem over the pages of the generator. */
export const BankHeader = () => {
  // The lazy initializer builds the handler once per mount, so later renders keep the same one.
  const [countTap] = useState(() => serverAddressTaps(() => undefined));
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={countTap}>
      <Image
        source={CustomerImages.otpLoginHeader}
        resizeMode="contain"
        style={[styles.picture, isSmallScreen() && styles.small]}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  picture: {width: '100%', height: 130},
  small: {height: 90},
});
