import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {NewPasswordInput} from '../../components/inputs/NewPasswordInput';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {PasswordRules} from '../../server/services/login';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {takeSession} from './requests';
import {SignUpForm} from './SignUpForm';
import {possibleMode, stepAfter, type Applicant} from './steps';
import {getChannel, MOBILE_BANK, textOf} from './wizard';

interface Props extends Pick<Applicant, 'channelInfo'> {
  passwordStrength: PasswordRules;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SignUpAndPasswordForm': Props;
  }
}

/** The login itself: a user name, unless the customer has one, and the new password. */
export class SignUpAndPasswordForm extends SignUpForm<Props, {isDone: boolean}> {
  override state = {isDone: false};
  /** The fields keep their texts themselves; typing doesn't draw the screen again. */
  private typed = {username: this.props.channelInfo.username ?? '', password: '', repeatPassword: ''};

  override render() {
    return this.renderForm({
      picture: Images.signup.step4,
      text: i18n('login.signUpText'),
      confirmText: i18n('general.continue'),
      onConfirm: this.submit,
      // Behind the success screen no password is left.
      fields: !this.state.isDone && this.renderFields(),
    });
  }

  private renderFields() {
    const {channelInfo, passwordStrength} = this.props;
    return (
      <>
        <CustomTextInput
          placeholder={i18n('login.username')}
          icon={Icons.user}
          editable={!channelInfo.username}
          defaultValue={channelInfo.username}
          onChangeText={username => (this.typed.username = username)}
        />
        <NewPasswordInput
          minStrength={passwordStrength.minStrengthLength}
          onChangeText={password => (this.typed.password = password)}
        />
        <CustomTextInput
          placeholder={i18n('login.repNewPassword')}
          icon={Icons.lock}
          secureTextEntry
          allowSecureCharacters
          onChangeText={repeatPassword => (this.typed.repeatPassword = repeatPassword)}
        />
      </>
    );
  }

  private readonly submit = async (): Promise<void> => {
    const {password, repeatPassword} = this.typed;
    if (password !== repeatPassword)
      return this.showError(i18n('exceptions.login.invalid_repNewPassword_error'));
    const isSignUp = possibleMode(this.props.channelInfo) === 'signUp';
    await this.wait(isSignUp ? this.signUpUser : this.forgetPassword, 'exceptions.signup');
  };

  private readonly signUpUser = async (): Promise<void> => {
    const {username, password} = this.typed;
    const {name: channelName} = getChannel();
    // The login takes names without outer blanks only; keyboards add one behind a word.
    const {headers} = await Services.create({username: username.trim(), password, channelName});
    if (channelName === MOBILE_BANK) await takeSession(headers);
    await this.finish();
  };

  private readonly forgetPassword = async (): Promise<void> => {
    const {password} = this.typed;
    const {headers} = await Services.resetPassword({password, channelName: getChannel().name});
    await takeSession(headers);
    this.showSuccess(i18n('general.confirm'), i18n('login.resetPasswordSuccess'));
    await this.finish();
  };

  private async finish(): Promise<void> {
    this.typed = {username: '', password: '', repeatPassword: ''};
    this.setState({isDone: true});
    const step = stepAfter.password(this.props);
    if (step) await this.goTo(step, `${textOf('signUp')} ${i18n('general.signUpSuccess')}`, true);
    else this.backToLoginScreen();
  }
}
