import {useState} from 'react';
import {Animated, Pressable, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {glide} from '../../../components/basics/motion';
import {Touchable} from '../../../components/basics/Touchable';
import {getBiometricIconAndTitle} from '../../../domain/biometrics/sensor';
import {i18n} from '../../../i18n/i18n';
import type {SensorType} from '../../../platform/biometrics/types';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Spacing} from '../../../theme/Spacing';

interface LoginButtonsProps {
  /** Absent where nobody can log in by fingerprint or face. */
  sensor?: SensorType;
  /** True if the buttons lie over a picture. */
  onPicture: boolean;
  onBiometricPress: () => void;
  onLoginPress: () => void;
}

/** The buttons that open the login, by password or by sensor. */
export const LoginButtons = ({sensor, onPicture, onBiometricPress, onLoginPress}: LoginButtonsProps) => {
  const [scale] = useState(() => new Animated.Value(1));
  const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(sensor);
  return (
    <View style={styles.block} pointerEvents="box-none">
      {sensor && (
        <Touchable
          accessibilityLabel={biometricTitle}
          hitSlop={30}
          style={styles.sensor}
          onPress={onBiometricPress}
        >
          <Icon icon={biometricIcon} size={50} color={onPicture ? Colors.white : Colors.textDark} />
        </Touchable>
      )}
      <Animated.View style={{transform: [{scale}]}}>
        <Pressable
          accessibilityRole="button"
          style={[styles.login, onPicture ? styles.light : styles.coloured]}
          onPressIn={() => glide(scale, 0.95, 100).start()}
          onPressOut={() => glide(scale, 1, 100).start()}
          onPress={onLoginPress}
        >
          <CustomText fontWeight="bold" style={{color: onPicture ? Colors.textDark : Colors.white}}>
            {i18n('login.signInToAccount')}
          </CustomText>
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: {gap: 24, paddingHorizontal: Spacing.edge, paddingBottom: 24},
  sensor: {alignSelf: 'center'},
  login: {minHeight: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 10},
  coloured: {backgroundColor: CustomerColors.loginButton},
  light: {backgroundColor: Colors.white},
});
