/*
 * Shows a password field with a gauge that tells how strong its content is. A change is stored
 * locally and passed to the caller; the next render computes the level from the caller's value, or
 * from the local copy if there is none, and the gauge turns it into a height and a colour.
 */
import {useEffect, useState, type Ref} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {calculatePasswordStrengthLevel} from '../../util/passwordStrength';
import {CustomTextInput} from './CustomTextInput';
import {Icon} from '../basics/Icon';
import {settle} from '../basics/motion';
import type {CustomTextInputProps} from './textInput/props';

/** A lock that fills up with the strength of the password, from 0 to 10. */
const StrengthGauge = ({level, isEnough}: {level: number; isEnough: boolean}) => {
  // The initializer function makes one Animated.Value for the life of the gauge, so a new level
  // moves the bar on from where it stands.
  const [filling] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The level becomes a vertical scale: 7 gives 0.7, so the 13 high bar shows about 9, growing
    // from its bottom edge.
    settle(filling, level / 10).start();
  }, [filling, level]);
  const backgroundColor = isEnough ? Colors.passAccept : Colors.passInvalid;
  return (
    <View
      role="progressbar"
      aria-label={i18n('login.passwordStrength')}
      aria-valuemin={0}
      aria-valuemax={10}
      aria-valuenow={level}
      style={styles.gauge}
    >
      <Animated.View style={[styles.bar, {backgroundColor, transform: [{scaleY: filling}]}]} />
      <Icon icon={Icons.lock} size={25} color={Colors.textDark} />
    </View>
  );
};

interface NewPasswordInputProps extends Pick<
  CustomTextInputProps,
  'placeholder' | 'required' | 'accessibilityLabel' | 'value' | 'error' | 'displayError' | 'isTried'
> {
  ref?: Ref<CustomTextInput>;
  /** The bank wants a stronger one than this; here it only informs. */
  minStrength: number;
  onChangeText: (password: string) => void;
}

export const NewPasswordInput = ({
  minStrength,
  onChangeText,
  placeholder = i18n('login.newPassword'),
  ...field
}: NewPasswordInputProps) => {
  const [typed, setTyped] = useState('');
  // An empty string from the caller still counts as a value; only null or undefined falls back to
  // `typed`. The comparison below is strict: with a `minStrength` of 5, level 5 is not enough and
  // 6 is.
  const level = calculatePasswordStrengthLevel(field.value ?? typed);
  return (
    <CustomTextInput
      {...field}
      placeholder={placeholder}
      view={() => <StrengthGauge level={level} isEnough={level > minStrength} />}
      secureTextEntry
      allowSecureCharacters
      onChangeText={password => {
        setTyped(password);
        onChangeText(password);
      }}
    />
  );
};

const styles = StyleSheet.create({
  gauge: {alignSelf: 'stretch', height: 43, alignItems: 'center', justifyContent: 'center'},
  /** As large as the body of the lock. */
  bar: {position: 'absolute', bottom: 13, width: 18, height: 13, transformOrigin: 'bottom'},
});
