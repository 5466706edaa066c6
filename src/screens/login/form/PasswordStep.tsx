import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomCheckBox} from '../../../components/inputs/CustomCheckBox';
import {CustomText} from '../../../components/basics/CustomText';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import type {Credentials} from '../flow/session';
import {PasswordField} from '../parts/PasswordField';

interface PasswordStepProps {
  onSubmit: (credentials: Credentials, type: string) => Promise<void>;
  /** Absent while the bank lets nobody sign up here. */
  links?: {onSignUp: () => void; onForgottenPassword: () => void};
}

interface State extends Credentials {
  isOtp: boolean;
}

/** What is typed here lives here, and goes with this step. */
export class PasswordStep extends Component<PasswordStepProps, State> {
  override state: State = {username: '', password: '', isOtp: false};
  private readonly passwordField = createRef<CustomTextInput>();

  override render() {
    const {username, password, isOtp} = this.state;
    const {links} = this.props;
    return (
      <View style={styles.step}>
        <CustomTextInput
          icon={Icons.user}
          placeholder={i18n('login.username')}
          accessibilityLabel={AccessibilityLabels.LOGIN_FORM_USERNAME}
          value={username}
          onChangeText={text => this.setState({username: text})}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => this.passwordField.current?.focus()}
        />
        <PasswordField
          ref={this.passwordField}
          icon={Icons.lock}
          placeholder={isOtp ? i18n('login.otp') : undefined}
          accessibilityLabel={AccessibilityLabels.LOGIN_FORM_PASSWORD}
          value={password}
          onChangeText={text => this.setState({password: text})}
          onSubmit={this.submit}
        />
        <CustomCheckBox
          title={i18n('login.otp')}
          fontColor={Colors.textDark2}
          onChangeCheckBoxValue={checked => this.setState({isOtp: checked})}
          backgroundStyle={styles.checkBox}
        />
        <ActionButtons accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON} onPress={this.submit} />
        {links && (
          <View style={styles.links}>
            <Link title={i18n('login.signUp')} onPress={links.onSignUp} />
            <Link title={i18n('login.forgetPassword')} onPress={links.onForgottenPassword} />
          </View>
        )}
      </View>
    );
  }

  private readonly submit = (): Promise<void> => {
    const {username, password, isOtp} = this.state;
    const type = isOtp ? LOGIN_TYPES.OTP : LOGIN_TYPES.USERNAME_PASSWORD;
    return this.props.onSubmit({username, password}, type);
  };
}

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
