/*
 * Takes a new password, and a user name where none exists yet, and sends them for the chosen
 * channel. Whether this creates a login or resets a password follows from the channel's details,
 * not from the stored mode. Resetting the mobile bank password of the user whose name is kept for
 * biometric login takes a longer path that also deals with that login. Afterwards the wizard opens
 * the next step if there is one, and otherwise leaves.
 */
import {missingFault} from '../../components/forms/fieldFaults';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {NewPasswordInput} from '../../components/inputs/NewPasswordInput';
import {describePasswordRules, weakPassword} from '../../components/login/newPasswordRules';
import {RulesButton} from '../../components/login/RulesButton';
import {sendCredentials} from '../../components/login/sendCredentials';
import {BaseScreen} from '../../core/BaseScreen';
import type {Draft} from '../../core/Form';
import {showSuccess} from '../../core/overlays/show';
import {NEW_CREDENTIALS} from '../../core/signIn/session';
import {findBiometricUsername, isSameUsername} from '../../domain/biometrics/credentials';
import {endWithPassword} from '../../domain/biometrics/endBiometricLogin';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {PasswordRules} from '../../server/services/login';
import {MOBILE_BANK_CHANNEL} from '../../store/constants/login';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {cleanUsername} from '../../util/texts';
import {takeSession} from './requests';
import {possibleMode, stepAfter, type Applicant, type Credentials} from './steps';
import {useStep} from './useStep';
import {getChannel, textOf} from './wizard';
import {WizardForm} from './WizardForm';

interface Props extends Pick<Applicant, 'channelInfo'> {
  passwordStrength: PasswordRules;
  draft: Draft<Credentials>;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SignUpAndPasswordForm': Props;
  }
}

/**
 * Sends the name in the cleaned form that the check has tested. The session in the answer is taken
 * over for the mobile bank alone; for another channel the headers are ignored.
 */
const signUpUser = async (username: string, password: string): Promise<void> => {
  const {name: channelName} = getChannel();
  const {headers} = await Services.create({username: cleanUsername(username), password, channelName});
  if (channelName === MOBILE_BANK_CHANNEL) await takeSession(headers);
};

/**
 * True if a name is kept for biometric login and it is this customer's. With no kept name the
 * answer is false.
 */
const hasFinger = async (username: string): Promise<boolean> => {
  const kept = await findBiometricUsername();
  return kept !== undefined && isSameUsername(kept, username);
};

/**
 * The name serves to compare with the biometric one and isn't part of the reset request. A missing
 * name becomes an empty text for that comparison.
 */
const forgetPassword = async (password: string, username = ''): Promise<void> => {
  const {name: channelName} = getChannel();
  // A function, so that nothing is sent until one of the two paths below calls it. Each path does
  // so once.
  const reset = async () => takeSession((await Services.resetPassword({password, channelName})).headers);
  const success = i18n('login.resetPasswordSuccess');
  // For another channel the first condition settles it, and the biometric name isn't looked up at
  // all.
  if (channelName !== MOBILE_BANK_CHANNEL || !(await hasFinger(username))) {
    await reset();
    showSuccess(i18n('general.success'), success);
    return;
  }
  // The reset is already under way when sendCredentials receives its promise. If that fails,
  // endWithPassword and the success message are skipped, but the topic is still published.
  try {
    await sendCredentials(reset());
    showSuccess(i18n('general.success'), await endWithPassword(success));
  } finally {
    // The login page below may offer the finger.
    publish([OBSERVER_TOPICS.BIOMETRIC_CHANGE_STATE]);
  }
};

const LoginForm = ({screen, channelInfo, passwordStrength, draft}: Props & {screen: CurrentScreen}) => {
  // Also decides which request is sent, so the check and the submission can't disagree about the
  // user name.
  const isSignUp = possibleMode(channelInfo) === 'signUp';
  const rules = describePasswordRules(passwordStrength);
  const {form, goTo} = useStep(screen, {
    first: {username: channelInfo.username ?? '', password: '', repeatPassword: ''},
    // The user name is tested just for a sign-up, as a reset doesn't send it. Two empty passwords
    // are equal, so they give one fault, on the first field; a password with an empty repetition
    // gives the mismatch.
    check: ({username, password, repeatPassword}) => ({
      username: isSignUp ? missingFault(cleanUsername(username)) : undefined,
      password: missingFault(password),
      repeatPassword:
        password === repeatPassword ? undefined : i18n('exceptions.login.invalid_repNewPassword_error'),
    }),
    // The next step is worked out after the request has succeeded; a rejection leaves the customer
    // on this form. A reset takes the name from the channel's details, not from the field.
    submit: async ({username, password}) => {
      if (isSignUp) await signUpUser(username, password);
      else await forgetPassword(password, channelInfo.username);
      const step = stepAfter.password({channelInfo});
      if (step) await goTo(step, textOf('signUp'), true);
      else screen.navigationPop(true);
    },
    // Cleared after success: the form stays below the next screen.
    secrets: ['password', 'repeatPassword'],
    newPassword: ['password', 'repeatPassword'],
    texts: 'exceptions.signup',
    refusals: weakPassword('password', rules),
    adviceIfUnknown:
      getChannel().name === MOBILE_BANK_CHANNEL ? undefined : 'exceptions.signup.outcomeUnknownElsewhere',
    about: NEW_CREDENTIALS,
    draft,
  });
  // The name can be edited only when the bank hasn't supplied one. The button for the rules is
  // left out when there are none to show.
  return (
    <WizardForm
      screen={screen}
      form={form}
      picture={Images.signup.step4}
      text={i18n('login.signUpText')}
      textAction={rules.length > 0 && <RulesButton rules={rules} />}
    >
      <CustomTextInput
        {...form.field('username')}
        placeholder={i18n('login.username')}
        icon={Icons.user}
        editable={!channelInfo.username}
      />
      <NewPasswordInput {...form.field('password')} minStrength={passwordStrength.minStrengthLength} />
      <CustomTextInput
        {...form.field('repeatPassword')}
        placeholder={i18n('login.repNewPassword')}
        icon={Icons.lock}
        secureTextEntry
        allowSecureCharacters
      />
    </WizardForm>
  );
};

/** Asks for the new password and, if the customer has none yet, for a user name. */
export class SignUpAndPasswordForm extends BaseScreen<Props> {
  override render() {
    const {channelInfo, passwordStrength, draft} = this.props;
    return <LoginForm screen={this} {...{channelInfo, passwordStrength, draft}} />;
  }
}
