import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import {CustomCheckBox} from '../../../components/inputs/CustomCheckBox';
import {CredentialFields, useCredentials} from '../../../components/login/CredentialFields';
import type {Credentials} from '../../../domain/biometrics/credentials';
import {i18n} from '../../../i18n/i18n';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';

interface PasswordStepProps {
  onSubmit: (credentials: Credentials, type: string) => Promise<void>;
  /** Absent if the bank doesn't offer the sign-up. */
  links?: {onSignUp: () => void; onForgottenPassword: () => void};
}

export const PasswordStep = ({onSubmit, links}: PasswordStepProps) => {
  const [isOtp, setIsOtp] = useState(false);
  const form = useCredentials(
    typed => onSubmit(typed, isOtp ? LOGIN_TYPES.OTP : LOGIN_TYPES.USERNAME_PASSWORD),
    'validation.fillBlankInputs',
  );
  return (
    <View style={styles.step}>
      <CredentialFields
        form={form}
        placeholders={{username: i18n('login.username'), password: isOtp ? i18n('login.otp') : undefined}}
      />
      <CustomCheckBox
        title={i18n('login.otp')}
        fontColor={Colors.textDark2}
        onChangeCheckBoxValue={setIsOtp}
        backgroundStyle={styles.checkBox}
      />
      <ActionButtons leadsOn accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON} onPress={form.send} />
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
