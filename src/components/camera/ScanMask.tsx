import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {useNativeDriver} from '../../platform/animation';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

/** How far from the middle of the window the line turns. */
const REACH = 50;

const ScanLine = () => {
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweepTo = (toValue: number) => Animated.timing(sweep, {toValue, duration: 750, useNativeDriver});
    const cycle = Animated.loop(Animated.sequence([sweepTo(1), sweepTo(0)]));
    cycle.start();
    return () => cycle.stop();
  }, [sweep]);
  const translateY = sweep.interpolate({inputRange: [0, 1], outputRange: [-REACH, REACH]});
  return <Animated.View style={[styles.line, {transform: [{translateY}]}]} />;
};

interface ScanMaskProps {
  hint: string;
  onClose: () => void;
}

/** Lies over the picture of a camera and leaves a window, where the customer holds what is to be read. */
export const ScanMask = ({hint, onClose}: ScanMaskProps) => (
  <View style={StyleSheet.absoluteFill}>
    <View style={styles.dimmed} />
    <View style={styles.middle}>
      <View style={styles.dimmed} />
      <View style={styles.window}>
        <ScanLine />
      </View>
      <View style={styles.dimmed} />
    </View>
    <View style={styles.dimmed} />
    <CustomText fontWeight="bold" style={styles.hint}>
      {hint}
    </CustomText>
    <Touchable accessibilityLabel={i18n('general.close')} style={styles.close} onPress={onClose}>
      <Icon icon={Icons.generalMedium.close} size={Constants.topBarIconSize()} color={Colors.white} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  dimmed: {flex: 1, backgroundColor: '#000000dd'},
  middle: {flexDirection: 'row', height: 230},
  window: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Constants.screenWidth - 50,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  line: {width: '80%', height: 4, backgroundColor: `${Colors.orange}aa`},
  hint: {
    position: 'absolute',
    bottom: 150,
    width: '100%',
    paddingHorizontal: 20,
    textAlign: 'center',
    color: Colors.white,
  },
  /** The icon stands 20 from both edges; what can be pressed is larger. */
  close: {
    position: 'absolute',
    top: 8,
    end: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
