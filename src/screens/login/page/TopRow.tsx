import {Animated, Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/CustomText';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Formats, toLocaleDate} from '../../../util/dateFormats';

interface TopRowProps {
  /** How far the page has scrolled: the date makes way for the bank's logo. */
  scroll: Animated.Value;
}

export const TopRow = ({scroll}: TopRowProps) => {
  const along = (outputRange: [number, number]) =>
    scroll.interpolate({inputRange: [0, 50], outputRange, extrapolate: 'clamp'});
  return (
    <View style={styles.row}>
      <View style={styles.heading}>
        <Animated.View
          style={[styles.layer, {opacity: along([1, 0]), transform: [{translateY: along([0, 20])}]}]}
        >
          <CustomText style={styles.date}>{toLocaleDate(new Date(), Formats.simpleDate3)}</CustomText>
        </Animated.View>
        <Animated.View
          style={[styles.layer, {opacity: along([0, 1]), transform: [{translateY: along([-20, 0])}]}]}
        >
          <Image source={CustomerImages.logoLarge} resizeMode="contain" style={styles.logo} />
        </Animated.View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    zIndex: 11,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 100,
    marginTop: Constants.statusBarHeight,
    paddingHorizontal: 10,
  },
  heading: {width: 130, height: '100%'},
  layer: {
    ...StyleSheet.absoluteFill,
    marginStart: 10,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  date: {fontSize: 12, color: Colors.textDark},
  logo: {width: 120, height: 50},
});
