/*
 * Renews a session through a RenewalFlow, which holds the step, the busy mark and the attempt; the
 * screen copies that state into its own on each progress call and draws either the ticket step or
 * the password form. Password, ticket and recognised fingerprint or face all go into the same
 * flow, and when it succeeds the screen dismisses itself. Cancelling logs out instead and goes to
 * the login page. The sensor and its popup are state of the screen alone, and the password form
 * stays usable behind them.
 */
import {AppState, ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Title} from '../../../components/basics/Title';
import {Touchable} from '../../../components/basics/Touchable';
import {SafeAreaViewContainer} from '../../../components/frame/SafeAreaViewContainer';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {tellBiometricDisabled} from '../../../components/login/tellBiometricDisabled';
import {TicketStep} from '../../../components/login/TicketStep';
import {FingerprintPopup} from '../../../components/otp/FingerprintPopup';
import {BaseScreen} from '../../../core/BaseScreen';
import {showAlert} from '../../../core/overlays/show';
import {NEW_CERTIFICATE} from '../../../core/signIn/session';
import type {SignInState} from '../../../core/signIn/SignIn';
import {tellNotDone} from '../../../core/tellNotDone';
import {getUsernameAndPassword, type Credentials} from '../../../domain/biometrics/credentials';
import {getBiometricIconAndTitle, getBiometricInfo} from '../../../domain/biometrics/sensor';
import {outdateAnswers} from '../../../domain/outdated';
import {getOtpName} from '../../../domain/otp/names';
import {PushNotificationManager} from '../../../domain/notifications/PushNotificationManager';
import {isReceiptUnread} from '../../../domain/payment/unreadReceipt';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {SensorType} from '../../../platform/biometrics/types';
import {Navigation} from '../../../platform/navigation';
import {passwordGiven, waitsForPassword} from '../../../server/afterPassword';
import {SessionManager} from '../../../server/SessionManager';
import {LOGIN_TYPES} from '../../../store/constants/login';
import type {ShowNotice} from '../../../store/CurrentScreen';
import {eventEmitter} from '../../../store/eventEmitter';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {replacePlaceholders} from '../../../util/placeholders';
import {ownsBiometricLogin, RenewalFlow} from '../flow/RenewalFlow';
import {PasswordForm} from './PasswordForm';

interface State extends SignInState {
  /** Present when this customer can log in by fingerprint or face. */
  sensor?: SensorType;
  sensorIsOpen: boolean;
}

interface Props {
  sessionExpiredOnModal: boolean;
  /** The generator of one-time passwords asks, which has a password of its own. */
  isForGenerator?: boolean;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoginModal': Props;
  }
}

/**
 * Says that a payment was made whose receipt closed with the session. Don't name amount or payee: somebody else may
 * hold the phone now.
 */
const tellPaid = (): void =>
  showAlert({
    title: i18n('paymentScreen.title'),
    message: i18n('paymentScreen.paidBeforeLogout'),
    mustBeRead: true,
    buttons: [{text: i18n('general.close')}],
  });

/** The bank has ended the session: the customer logs in again, over whatever they were doing. */
export class LoginModal extends BaseScreen<Props, State> {
  /** The last notice, if it names something that the customer can do only on the login page. */
  private advice?: Parameters<ShowNotice>;
  /**
   * Must stand above the state field, whose initial value reads flow.state: class fields are set
   * from top to bottom.
   */
  private readonly flow = new RenewalFlow(
    {
      showError: (...notice) => {
        // Each notice decides anew: one about the new certificate is kept for cancel to repeat,
        // and any other clears what was kept, so that cancel doesn't repeat advice that a later
        // notice has replaced.
        this.advice = notice[2]?.about === NEW_CERTIFICATE ? notice : undefined;
        this.showError(...notice);
      },
      onBiometricDisabled: reason => this.disableSensor(reason),
    },
    () => {
      // Comes before the dismissal, so that the answers are already outdated when the screen below
      // is in use again.
      outdateAnswers();
      void Navigation.dismissGuard();
    },
  );
  override state: State = {...this.flow.state, sensorIsOpen: false};
  private listeners: readonly (() => void)[] = [];
  /**
   * Handed to isReceiptUnread on cancelling, to tell whether a payment's receipt went unread
   * around the time this screen opened.
   */
  private readonly opened = Date.now();

  /** Back only cancels a running request. The customer has to log in again or log out. */
  override onBackPress = () => {
    // Once the flow has passed, back does nothing, even if it is still busy: the login has
    // succeeded and there is nothing left to cancel.
    if (this.flow.state.busy && !this.flow.isPassed) this.flow.cancel();
  };

  override componentDidMount() {
    const appState = AppState.addEventListener('change', state => {
      // Face ID's own window makes an iPhone app "inactive": close only in the background.
      if (state === 'background') this.hideSensor();
    });
    // Both entries are functions that end a subscription, so unmounting only has to call them.
    // Watching starts before the sensor is prepared, so no progress of a biometric login is
    // missed.
    this.listeners = [this.flow.watch(this.onProgress), () => appState.remove()];
    void this.prepareBiometricLogin();
  }

  override componentWillUnmount() {
    this.listeners.forEach(remove => remove());
  }

  override onBack() {
    // The notices that have asked them to log in again.
    eventEmitter.emit('dismiss-notice');
    passwordGiven();
    PushNotificationManager.handlePendingNotification();
  }

  /**
   * The ticket step has two ways out: the end of its session calls flow.cancel, which stays with
   * the flow, while the customer's own cancelling goes through this.cancel and logs out.
   */
  override render() {
    const {step, busy, sensorIsOpen} = this.state;
    return (
      <View style={styles.page}>
        <SafeAreaViewContainer>
          <ScrollView contentContainerStyle={styles.place} keyboardShouldPersistTaps="handled">
            <View style={styles.card}>
              {step === 'ticket' ? (
                <TicketStep
                  confirmTitle={i18n('login.signIn')}
                  onSubmit={this.flow.submitTicket}
                  onSessionEnd={this.flow.cancel}
                  onCancel={this.cancel}
                />
              ) : (
                this.renderPassword()
              )}
            </View>
          </ScrollView>
        </SafeAreaViewContainer>
        <FingerprintPopup
          visible={sensorIsOpen}
          authenticate={getUsernameAndPassword}
          onAuthenticateSuccess={this.onRecognised}
          handlePopupDismissed={this.hideSensor}
        />
        <ScreenLoader loading={busy} />
      </View>
    );
  }

  /**
   * The attempt number is the form's key: when it changes, React mounts a new form, which starts
   * again with an empty password.
   */
  private renderPassword() {
    const {attempt, sensor} = this.state;
    // The login parameters still describe how the customer logged in before. If there are none,
    // the form asks for a password, not a one-time password.
    const isOtp = SessionManager.getLoginParams()?.loginType === LOGIN_TYPES.OTP;
    return (
      <>
        {sensor && this.renderSensor(sensor)}
        <Title style={styles.prompt}>{isOtp ? i18n('login.otpModalInfo') : this.passwordPrompt()}</Title>
        <PasswordForm
          key={attempt}
          isOtp={isOtp}
          onSubmit={this.flow.submitPassword}
          onCancel={this.cancel}
        />
      </>
    );
  }

  /**
   * The generator's text has places for two values, the channel and the name of the one-time
   * password; the other text takes only the channel.
   */
  private passwordPrompt(): string {
    const {channelKey} = SessionManager.getLoginParams() ?? {};
    const channel = textOfCode('channels', channelKey, i18n('channels.mobile'));
    return this.props.isForGenerator
      ? replacePlaceholders(i18n('login.bankPasswordInfo'), channel, getOtpName())
      : replacePlaceholders(i18n('login.loginModalInfo'), channel);
  }

  private renderSensor(sensor: SensorType) {
    const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(sensor);
    return (
      <View style={styles.sensor}>
        <Touchable accessibilityLabel={biometricTitle} style={styles.sensorButton} onPress={this.showSensor}>
          <CustomText style={styles.sensorTitle}>{biometricTitle}</CustomText>
          <Icon icon={biometricIcon} size={40} color={Colors.fingerPrint} />
        </Touchable>
        <View style={styles.divider} />
      </View>
    );
  }

  /**
   * setState merges, so sensor and sensorIsOpen keep their values while the flow's part is
   * replaced.
   */
  private readonly onProgress = () => this.setState(this.flow.state);

  private readonly cancel = () => {
    // A second quick tap comes after the logout: it must not end the new session of the login page.
    const isPaid = isReceiptUnread(this.opened);
    // Asked before the logout, like isPaid, but told after it, because the logout takes away
    // notices that are already on the screen. Here tellNotDone is only passed as an argument; the
    // call that tells the customer comes below.
    const isNotDone = waitsForPassword(tellNotDone);
    this.logoutAndResetToLoginScreen(SessionManager.isLogin());
    if (isPaid) tellPaid();
    if (isNotDone) tellNotDone();
    // The logout has removed it.
    if (this.advice) this.showError(...this.advice);
  };

  private readonly showSensor = () => this.setState({sensorIsOpen: true});
  private readonly hideSensor = () => this.setState({sensorIsOpen: false});

  /**
   * Closes the popup first in either case. Recognition can succeed without yielding credentials;
   * then there is nothing to submit, and the sensor button goes away so that the password remains.
   */
  private readonly onRecognised = (credentials: Credentials | undefined) => {
    this.hideSensor();
    if (credentials) void this.flow.submitBiometric(credentials);
    else this.disableSensor();
  };

  /**
   * Removes the button from this screen and tells the customer. The reason is present when the
   * flow reports it, and absent when recognition brought no credentials.
   */
  private disableSensor(reason?: string): void {
    this.setState({sensor: undefined});
    tellBiometricDisabled(reason);
  }

  /**
   * Runs once after mounting, while the password form can already be used. The popup opens by
   * itself, but only if ownsBiometricLogin agrees; otherwise sensor stays undefined and no button
   * is drawn.
   */
  private async prepareBiometricLogin(): Promise<void> {
    try {
      // Both awaits are inside the try, so a failure of either leaves the password form as it is.
      const {type: sensor} = await getBiometricInfo();
      if (await ownsBiometricLogin()) this.setState({sensor, sensorIsOpen: true});
    } catch {
      // No sensor: the customer types the password.
    }
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.textDark},
  place: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24},
  card: {width: '90%', maxWidth: 420, padding: Spacing.edge, borderRadius: 10, backgroundColor: Colors.white},
  prompt: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
  sensor: {alignItems: 'center', gap: 16, marginBottom: 16},
  sensorButton: {alignItems: 'center', gap: 8, minWidth: 88, padding: 8},
  sensorTitle: {...Typography.text, color: Colors.textDark2},
  divider: {width: '80%', height: 1, backgroundColor: Colors.divider},
});
