/*
 * Lays a mask over the whole camera picture: four dimmed areas, above, below and on both sides,
 * leave the window between them clear. A line sweeps up and down in it, and a hint and a close
 * button lie on top. The target decides the size of the window, its frame and the hint. Nothing
 * here reads a code or closes a sheet; that is left to the component that shows the mask.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {i18n} from '../../i18n/i18n';
import {useNativeDriver} from '../../platform/animation';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

/** Distance from the middle of the window at which the moving line turns back. */
const REACH = 50;

/**
 * One value runs to 1 and back to 0, 750 ms each way, and repeats until the line unmounts.
 */
const ScanLine = () => {
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweepTo = (toValue: number) => Animated.timing(sweep, {toValue, duration: 750, useNativeDriver});
    const cycle = Animated.loop(Animated.sequence([sweepTo(1), sweepTo(0)]));
    cycle.start();
    return () => cycle.stop();
  }, [sweep]);
  // The window centres the line, so 0 maps to 50 above the middle and 1 to 50 below it. That stays
  // inside both window heights, 200 and 230.
  const translateY = sweep.interpolate({inputRange: [0, 1], outputRange: [-REACH, REACH]});
  return <Animated.View style={[styles.line, {transform: [{translateY}]}]} />;
};

const STROKE = 6;
/**
 * Minus half of STROKE, so that the corner marks lie half inside and half outside the window's
 * edge. Change the two together.
 */
const OUTSIDE = -3;

/**
 * Each mark is a small box with borders on only the two sides that meet in its corner. Only the
 * square window for QR codes has them; the rectangle has a full border instead.
 */
const CORNERS: ViewStyle[] = [
  {top: OUTSIDE, start: OUTSIDE, borderTopWidth: STROKE, borderStartWidth: STROKE},
  {top: OUTSIDE, end: OUTSIDE, borderTopWidth: STROKE, borderEndWidth: STROKE},
  {bottom: OUTSIDE, start: OUTSIDE, borderBottomWidth: STROKE, borderStartWidth: STROKE},
  {bottom: OUTSIDE, end: OUTSIDE, borderBottomWidth: STROKE, borderEndWidth: STROKE},
];

interface ScanMaskProps {
  /** Decides the shape of the window. */
  target: 'card' | 'barcode' | 'qr';
  /**
   * Only reports the press; the caller has to close the sheet.
   */
  onClose: () => void;
}

/** Darkens the camera's picture around a window, into which the customer holds the card or the code. */
export const ScanMask = ({target, onClose}: ScanMaskProps) => {
  const isCard = target === 'card';
  // The mask covers the full screen, so the close button has to add the inset itself to stay below
  // a status bar or notch.
  const {top} = useSafeAreaInsets();
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.dimmed} />
      <View style={[styles.middle, isCard && styles.cardMiddle]}>
        <View style={styles.dimmed} />
        <View style={[styles.window, target === 'qr' ? styles.square : styles.rectangle]}>
          {target === 'qr' &&
            CORNERS.map((corner, index) => <View key={index} style={[styles.corner, corner]} />)}
          <ScanLine />
        </View>
        <View style={styles.dimmed} />
      </View>
      <View style={styles.dimmed} />
      <CustomText fontWeight="bold" style={[styles.hint, isCard && styles.cardHint]}>
        {i18n(isCard ? 'messages.cardScannerInfo' : 'messages.barcodeInfo')}
      </CustomText>
      <Touchable
        accessibilityLabel={i18n('general.close')}
        style={[styles.close, {top: top + 8}]}
        onPress={onClose}
      >
        <Icon icon={Icons.generalMedium.close} size={Constants.topBarIconSize()} color={Colors.white} />
      </Touchable>
    </View>
  );
};

/**
 * The window has no height of its own and stretches to that of the middle row: 200 by 200 for a QR
 * code. The rectangle is 50 narrower than the screen, which leaves 25 for the dimmed area on each
 * side.
 */
const styles = StyleSheet.create({
  dimmed: {flex: 1, backgroundColor: '#000000dd'},
  middle: {flexDirection: 'row', height: 200},
  cardMiddle: {height: 230},
  window: {alignItems: 'center', justifyContent: 'center'},
  square: {width: 200},
  rectangle: {width: Constants.screenWidth - 50, borderWidth: 2, borderColor: Colors.white},
  corner: {position: 'absolute', width: 30, height: 30, borderColor: Colors.white},
  line: {width: '80%', height: 4, backgroundColor: `${Colors.orange}aa`},
  hint: {
    position: 'absolute',
    bottom: '10%',
    width: '100%',
    paddingHorizontal: 20,
    textAlign: 'center',
    color: Colors.white,
  },
  cardHint: {bottom: 150},
  /** The pressable area is larger than the icon, which stands 20 from both edges. */
  close: {
    position: 'absolute',
    end: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
