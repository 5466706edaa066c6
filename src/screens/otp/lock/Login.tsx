import {Component} from 'react';
import {AppState, Platform, StyleSheet, View, type AppStateStatus} from 'react-native';
import {Animation} from '../../../components/basics/Animation';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Icon} from '../../../components/basics/Icon';
import {Loader} from '../../../components/basics/Loader';
import {Touchable} from '../../../components/basics/Touchable';
import {UnlockPopup} from '../../../components/otp/UnlockPopup';
import {isShortcutOpening} from '../../../core/menus/launcherShortcuts';
import {showError} from '../../../core/overlays/show';
import {mustUpdateOtpApp} from '../../../core/update/otpUpdate';
import {getBiometricIconAndTitle, type BiometricInfo} from '../../../domain/biometrics/sensor';
import {findUnlockSensor} from '../../../domain/otp/biometricUnlock';
import {getOtpName} from '../../../domain/otp/names';
import {getPasswordLen, readPassword, setPasswordLenInGlobalStore} from '../../../domain/otp/password';
import {isUpdateForced} from '../../../domain/update/knownUpdate';
import {i18n} from '../../../i18n/i18n';
import {beginProof} from '../../../platform/presence';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../../server/ServiceError';
import {appIsOtp} from '../../../store/build';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {replacePlaceholders} from '../../../util/placeholders';
import {ForgottenPassword} from './ForgottenPassword';
import {loadLanguages, loadPasswordLength} from './passwordLength';
import {PinEntry} from './PinEntry';

interface LoginProps {
  /** Called when the password or the sensor has opened the generator. */
  onCorrectPassword: () => void;
  /** Gets the digits of a new password if none is set yet. Absent where one is always set. */
  onPasswordEnter?: (digits: string) => void;
  /** Absent where no new password can be chosen. */
  onForgotten?: () => void;
  /** True if the customer has opened the app by a notification: don't ask for the finger at once. */
  isCalled?: boolean;
}

interface State {
  /** "unprepared": no password is set, and the bank hasn't said how long it has to be. */
  stage: 'loading' | 'choosing' | 'locked' | 'unlocked' | 'failed' | 'unprepared';
  errorMessage?: string;
  /** Present when the customer opens the generator by fingerprint or face too. */
  sensor?: BiometricInfo;
  sensorIsOpen: boolean;
}

/** Asks for the password of the generator, or has the customer choose one. */
export class Login extends Component<LoginProps, State> {
  override state: State = {stage: 'loading', sensorIsOpen: false};
  private appState: AppStateStatus = AppState.currentState;
  private leftFromSensor = false;
  private listener?: {remove(): void};

  override componentDidMount() {
    this.listener = AppState.addEventListener('change', this.onAppStateChange);
    void this.start();
  }

  override componentWillUnmount() {
    this.listener?.remove();
    this.listener = undefined;
  }

  override render() {
    const {stage, errorMessage, sensorIsOpen} = this.state;
    if (stage === 'loading')
      return (
        <View style={styles.middle}>
          <Loader loading color="light" />
        </View>
      );
    if (stage === 'unlocked')
      return (
        <View style={styles.middle}>
          <Animation source="unlock" playAfter={50} onAnimationFinish={this.props.onCorrectPassword} />
        </View>
      );
    if (stage === 'failed' || stage === 'unprepared')
      return (
        <View style={styles.middle}>
          <ErrorMessage message={errorMessage} textColor={Colors.white} onTrayAgainPress={this.start} />
          {stage === 'failed' && this.renderForgotten()}
        </View>
      );
    const isNew = stage === 'choosing';
    const prompt = i18n(`otp.authenticationScreen.login.${isNew ? 'description' : 'otpLoginPassword'}`);
    return (
      <>
        <PinEntry
          key={stage}
          label={replacePlaceholders(prompt, getOtpName())}
          length={getPasswordLen() ?? 0}
          onComplete={this.check}
        >
          {this.renderSensorButton()}
          {!isNew && this.renderForgotten()}
        </PinEntry>
        <UnlockPopup
          visible={sensorIsOpen}
          onUnlocked={this.onRecognised}
          onDisabled={() => this.setState({sensor: undefined})}
          onClose={this.hideSensor}
        />
      </>
    );
  }

  private renderSensorButton() {
    const {sensor} = this.state;
    if (!sensor) return null;
    const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(sensor.type);
    return (
      <Touchable accessibilityLabel={biometricTitle} style={styles.sensor} onPress={this.showSensor}>
        <Icon icon={biometricIcon} size={40} color={Colors.white} />
      </Touchable>
    );
  }

  private renderForgotten() {
    const {onForgotten} = this.props;
    return (
      onForgotten && <ForgottenPassword color={Colors.white} style={styles.forgotten} onPress={onForgotten} />
    );
  }

  private readonly start = async (): Promise<void> => {
    this.setState({stage: 'loading', sensor: undefined, sensorIsOpen: false});
    let password: string | undefined;
    try {
      password = await readPassword();
      if (password) setPasswordLenInGlobalStore(password.length);
    } catch {
      // A locked phone may not let the app read its secure store. The known length is enough to show the keys.
      if (this.props.onPasswordEnter || getPasswordLen() === undefined)
        return this.fail(i18n('exceptions.general_unknown'));
    }
    if (password === undefined && this.props.onPasswordEnter) return this.prepareFirstRun();
    this.setState({stage: 'locked'});
    if (this.appState === 'active') void this.initBiometric(!this.props.isCalled);
    if (appIsOtp() && this.props.onPasswordEnter) void this.lookForNews();
  };

  /** Runs after the keys are shown, so that a customer who needs a code doesn't wait for the bank. */
  private async lookForNews(): Promise<void> {
    // It would lie over the prompt for the update.
    if (await mustUpdateOtpApp()) this.hideSensor();
    else {
      await loadLanguages();
      // Draws the choice of languages again.
      if (this.listener) this.forceUpdate();
    }
  }

  private async prepareFirstRun(): Promise<void> {
    if (appIsOtp() && (await mustUpdateOtpApp())) return;
    try {
      if (getPasswordLen() === undefined) await loadPasswordLength();
      this.setState({stage: 'choosing'});
    } catch (error) {
      const isOffline = errorRecordOf(error).key === 'noConnection';
      const errorMessage = isOffline
        ? i18n('otp.authenticationScreen.login.noConnectionToGetConfig')
        : ExceptionMessageResolver.getMessage(error, 'otp.exceptions');
      this.setState({stage: 'unprepared', errorMessage});
    }
  }

  private fail(errorMessage: string): void {
    this.setState({stage: 'failed', errorMessage});
  }

  private readonly check = async (digits: string): Promise<boolean> => {
    const completeProof = beginProof('generator');
    let password: string | undefined;
    try {
      password = await readPassword();
    } catch {
      this.fail(i18n('exceptions.general_unknown'));
      return true;
    }
    if (password === undefined && this.props.onPasswordEnter) {
      this.props.onPasswordEnter(digits);
      return true;
    }
    if (digits !== password) {
      showError('', i18n('otp.authenticationScreen.login.invalidPassword'));
      return false;
    }
    completeProof();
    this.unlock();
    return true;
  };

  private unlock(): void {
    this.setState({stage: 'unlocked', sensorIsOpen: false});
  }

  /** Looks for a sensor that can open the generator, shows its button and, if allowed, asks for the finger. */
  initBiometric = async (mayAsk = true): Promise<void> => {
    if (isUpdateForced()) return;
    const sensor = await findUnlockSensor();
    // The stage may have changed while the sensor was looked for.
    this.setState(({stage}) =>
      stage === 'locked' ? {sensor, sensorIsOpen: mayAsk && sensor !== undefined} : null,
    );
  };

  private readonly showSensor = () => this.setState({sensorIsOpen: true});
  private readonly hideSensor = () => this.setState({sensorIsOpen: false});

  private readonly onRecognised = () => {
    if (!isUpdateForced() && this.state.stage === 'locked') this.unlock();
  };

  /**
   * Asks for the finger again when the app comes back. On iOS the system's own fingerprint window makes the app
   * inactive, too: don't ask again after that.
   */
  private readonly onAppStateChange = (next: AppStateStatus) => {
    const before = this.appState;
    this.appState = next;
    if (before === 'active') this.leftFromSensor = this.state.sensorIsOpen;
    if (next === 'background') this.hideSensor();
    // The app was left during the unlocking animation: ask for the password again.
    if (next === 'background' && this.state.stage === 'unlocked') void this.start();
    if (next !== 'active' || this.state.stage !== 'locked') return;
    if (Platform.OS === 'ios' && this.leftFromSensor) return;
    void isShortcutOpening().then(isLeaving => this.initBiometric(!isLeaving));
  };
}

const styles = StyleSheet.create({
  middle: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  sensor: {alignSelf: 'center', padding: Spacing.cards},
  forgotten: {justifyContent: 'center'},
});
