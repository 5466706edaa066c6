import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import {CustomCheckBox} from '../../../components/inputs/CustomCheckBox';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {PasswordField} from '../../../components/login/PasswordField';
import {useForm} from '../../../core/Form';
import type {Credentials} from '../../../domain/biometrics/credentials';
import {i18n} from '../../../i18n/i18n';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {cleanUsername} from '../../../util/texts';

interface PasswordStepProps {
  onSubmit: (credentials: Credentials, type: string) => Promise<void>;
  /** Absent while the bank lets nobody sign up here. */
  links?: {onSignUp: () => void; onForgottenPassword: () => void};
}

const missing = (text: string) => (text === '' ? i18n('validation.fillBlankInputs') : undefined);

/** What is typed here lives here, and goes with this step. */
export const PasswordStep = ({onSubmit, links}: PasswordStepProps) => {
  const [isOtp, setIsOtp] = useState(false);
  const form = useForm({
    first: {username: '', password: ''},
    check: ({username, password}) => ({
      username: missing(cleanUsername(username)),
      password: missing(password),
    }),
    submit: typed => onSubmit(typed, isOtp ? LOGIN_TYPES.OTP : LOGIN_TYPES.USERNAME_PASSWORD),
  });
  return (
    <View style={styles.step}>
      <CustomTextInput
        {...form.field('username')}
        icon={Icons.user}
        placeholder={i18n('login.username')}
        accessibilityLabel={AccessibilityLabels.LOGIN_FORM_USERNAME}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.focus('password')}
      />
      <PasswordField
        {...form.field('password')}
        icon={Icons.lock}
        placeholder={isOtp ? i18n('login.otp') : undefined}
        accessibilityLabel={AccessibilityLabels.LOGIN_FORM_PASSWORD}
        onSubmit={form.send}
      />
      <CustomCheckBox
        title={i18n('login.otp')}
        fontColor={Colors.textDark2}
        onChangeCheckBoxValue={setIsOtp}
        backgroundStyle={styles.checkBox}
      />
      <ActionButtons accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON} onPress={form.send} />
      {links && (
        <View style={styles.links}>
          <Link title={i18n('login.signUp')} onPress={links.onSignUp} />
          <Link title={i18n('login.forgetPassword')} onPress={links.onForgottenPassword} />
        </View>
      )}
    </View>
  );
};

const Link = ({title, onPress}: {title: string; onPress: () => void}) => (
  <Touchable style={styles.link} onPress={onPress}>
    <CustomText style={styles.linkText}>{title}</CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  step: {gap: 4},
  checkBox: {alignSelf: 'flex-start', marginTop: 8},
  links: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 70},
  link: {flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 8},
  linkText: {...Typography.text, color: CustomerColors.loginFlatButtonTextColor},
});
