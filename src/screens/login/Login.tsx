import {Component} from 'react';
import {AppState} from 'react-native';
import {tellBiometricDisabled} from '../../components/login/tellBiometricDisabled';
import {FingerprintPopup} from '../../components/otp/FingerprintPopup';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showAlert, showError, showModal} from '../../core/overlays/show';
import {NEW_CERTIFICATE, NEW_CREDENTIALS} from '../../core/signIn/session';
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
  /** Called after the stored credentials were refused and removed. */
  onBiometricDisabled: () => void;
}

interface State {
  /** True while a request runs and the sheet isn't open: the page itself shows the loader then. */
  busy: boolean;
  sensorIsOpen: boolean;
}

/** The login sheet and the fingerprint window. The login page renders this once and opens them through its ref. */
export class Login extends Component<LoginProps, State> implements LoginPage {
  override state: State = {busy: false, sensorIsOpen: false};
  readonly showError = showError;
  readonly flow = new LoginFlow(this);
  private sheetIsOpen = false;
  private sheet?: OpenModal;
  private listeners: readonly (() => void)[] = [];

  override componentDidMount() {
    const appState = AppState.addEventListener('change', state => {
      // Face ID's own window makes an iPhone app "inactive": close only in the background.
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
        this.sheet = undefined;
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

  isLeaving = (): boolean => this.sheet?.isClosing() ?? false;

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

  /** Removes only notices about the way to log in. Other messages of the bank stay open. */
  onLoggedIn = (): void => {
    for (const about of [NEW_CREDENTIALS, NEW_CERTIFICATE]) eventEmitter.emit('dismiss-notice', about);
    // Without a sheet to close, go on at once, so that the customer can't press anything on this page.
    if (!this.sheetIsOpen) return this.props.onLoggedIn();
    this.sheet?.close();
    setTimeout(this.props.onLoggedIn, 250);
  };

  /** A login by fingerprint starts without the sheet. Later steps, such as the ticket, need it. */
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
