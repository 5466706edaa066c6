import {Component} from 'react';
import {AppState} from 'react-native';
import {tellBiometricDisabled} from '../../components/login/tellBiometricDisabled';
import {FingerprintPopup} from '../../components/otp/FingerprintPopup';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {showUpdatePrompt} from '../../components/update/showUpdatePrompt';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showAlert, showError, showModal} from '../../core/overlays/show';
import {NEW_CREDENTIALS} from '../../core/signIn/session';
import {getUsernameAndPassword, type Credentials} from '../../domain/biometrics/credentials';
import {i18n} from '../../i18n/i18n';
import {closeModal, eventEmitter} from '../../store/eventEmitter';
import {LoginFlow, type LoginPage} from './flow/LoginFlow';
import {LoginForm} from './form/LoginForm';
import type {LoginPageProps} from './page/props';
import {SignUpChoice, type SignUpWays} from './signUp/SignUpChoice';

interface LoginProps extends Pick<LoginPage, 'onLoggedIn' | 'onCancelled'> {
  menus: LoginPageProps['menus'];
  signUp: SignUpWays & {toNewPassword: () => void};
  /** The credentials on this phone were wrong, and are gone. */
  onBiometricDisabled: () => void;
}

interface State {
  /** A request is under way, and there is no sheet to say so. */
  busy: boolean;
  sensorIsOpen: boolean;
}

/** The login over the page that offers it: its sheet, and the window that asks for the finger. */
export class Login extends Component<LoginProps, State> implements LoginPage {
  override state: State = {busy: false, sensorIsOpen: false};
  readonly showError = showError;
  readonly showUpdate = showUpdatePrompt;
  readonly flow = new LoginFlow(this);
  private sheetIsOpen = false;
  private sheet?: OpenModal;
  private listeners: readonly (() => void)[] = [];

  override componentDidMount() {
    const appState = AppState.addEventListener('change', state => {
      // While the system asks for the face, an iPhone's app is merely "inactive".
      if (state === 'background') this.hideSensor();
    });
    this.listeners = [this.flow.watch(this.onProgress), () => appState.remove()];
  }

  override componentWillUnmount() {
    this.listeners.forEach(remove => remove());
  }

  showForm = (): void => {
    if (this.sheetIsOpen) return;
    this.sheetIsOpen = true;
    showModal({
      title: i18n('login.signInToAccount'),
      bottomSheet: true,
      draggable: false,
      closeOnBackdropClick: false,
      handleHardwareBackButton: false,
      innerView: sheet => {
        this.sheet = sheet;
        return <LoginForm flow={this.flow} sheet={sheet} menus={this.props.menus} links={this.links} />;
      },
      onClose: () => {
        this.sheetIsOpen = false;
        this.flow.cancel();
      },
    });
  };

  showSensor = (): void => this.setState({sensorIsOpen: true});
  hideSensor = (): void => this.setState({sensorIsOpen: false});

  override render() {
    const {busy, sensorIsOpen} = this.state;
    return (
      <>
        <FingerprintPopup
          visible={sensorIsOpen}
          authenticate={getUsernameAndPassword}
          onAuthenticateSuccess={this.onRecognised}
          onAttemptFailure={this.hideSensor}
          handlePopupDismissed={this.hideSensor}
        />
        <ScreenLoader loading={busy} />
      </>
    );
  }

  onCancelled = (): void => this.props.onCancelled();

  mayRemoveCertificate = (): Promise<boolean> =>
    new Promise(resolve =>
      showAlert({
        title: i18n('general.alert'),
        message: i18n('digitalSigning.loginWithNewUsernameAlert'),
        buttons: [
          {text: i18n('digitalSigning.denyLoginWithNewUsername'), onPress: () => resolve(false)},
          {
            text: i18n('digitalSigning.acceptLoginWithNewUsername'),
            style: 'danger',
            onPress: () => resolve(true),
          },
        ],
      }),
    );

  onBiometricDisabled = (reason: string): void => {
    tellBiometricDisabled(reason);
    this.props.onBiometricDisabled();
  };

  /** A message of the bank that the customer reads meanwhile stays open. */
  onLoggedIn = (): void => {
    eventEmitter.emit('dismiss-notice', NEW_CREDENTIALS);
    // Without a sheet that has to slide away, nothing can be pressed here any more.
    if (!this.sheetIsOpen) return this.props.onLoggedIn();
    this.sheet?.close();
    setTimeout(this.props.onLoggedIn, 250);
  };

  /** A login by fingerprint starts without the sheet, and needs it for a ticket. */
  private readonly onProgress = () => {
    const {busy, step} = this.flow.state;
    this.setState({busy: busy && !this.sheetIsOpen});
    if (step !== 'userPass') this.showForm();
  };

  private readonly onRecognised = (credentials: Credentials | undefined) => {
    this.hideSensor();
    if (!credentials) return this.onBiometricDisabled('');
    void this.flow.submitBiometric(credentials);
  };

  private readonly links = {
    onSignUp: () => closeModal(() => this.showSignUpChoice(this.props.signUp)),
    onForgottenPassword: () => {
      closeModal();
      this.props.signUp.toNewPassword();
    },
  };

  private showSignUpChoice(ways: SignUpWays) {
    showModal({
      title: i18n('login.signUp'),
      bottomSheet: true,
      closeOnBackdropClick: false,
      innerView: sheet => <SignUpChoice ways={ways} sheet={sheet} />,
    });
  }
}
