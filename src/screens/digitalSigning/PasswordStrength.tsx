import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {calculatePasswordStrengthLevel} from '../../util/passwordStrength';

const LEVELS = [0, 1, 2, 3, 4, 6, 7, 8, 9, 10];
const WIDTHS = ['5%', '10%', '20%', '30%', '40%', '60%', '70%', '80%', '90%', '100%'];
const COLORS = ['#b71c1c', '#E65100', '#F9A825', '#AFB42B', '#2E7D32'].flatMap(color => [color, color]);

/** A bar that grows with the strength of the password, from red to green. */
export const PasswordStrength = ({password}: {password: string}) => {
  const level = Math.floor(calculatePasswordStrengthLevel(password));
  const [shown] = useState(() => new Animated.Value(level));
  useEffect(() => {
    // The native driver can't animate widths and colours.
    Animated.spring(shown, {toValue: level, useNativeDriver: false}).start();
  }, [shown, level]);
  const between = (outputRange: string[]) =>
    shown.interpolate({inputRange: LEVELS, outputRange, extrapolate: 'clamp'});
  const label = i18n('digitalSigning.passwordStrength');
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>{`${label}: `}</CustomText>
      <View
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={10}
        aria-valuenow={level}
        style={styles.bar}
      >
        <Animated.View style={[styles.filled, {width: between(WIDTHS), backgroundColor: between(COLORS)}]} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {...Typography.row, color: Colors.textDark2},
  bar: {flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.gray},
  filled: {height: '100%', borderRadius: 2},
});
