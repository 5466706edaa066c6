import {StyleSheet, View} from 'react-native';
import {Loader} from '../../components/basics/Loader';
import {MyLanguage} from '../../components/frame/language/MyLanguage';
import {BaseScreen} from '../../core/BaseScreen';
import {PushNotificationManager} from '../../domain/notifications/PushNotificationManager';
import {isOwnerLoggedIn} from '../../domain/otp/owner';
import {readPassword, setPasswordLenInGlobalStore} from '../../domain/otp/password';
import {i18n} from '../../i18n/i18n';
import {CrashReporter} from '../../server/CrashReporter';
import {appIsOtp} from '../../store/build';
import {isBankLogin} from './activation/ChannelLogin';
import {askToActivateAgain} from './askToActivateAgain';
import {Login} from './lock/Login';
import {OtpPage} from './lock/OtpPage';
import {openMainScreen} from './openScreens';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpLoginScreen': undefined;
  }
}

interface State {
  /** False until it is known that the customer has to type the password. */
  asks: boolean;
  /** Another screen lies above this one. The login isn't drawn then, so it can't ask for a finger. */
  isCovered: boolean;
  isCalled?: boolean;
  /** How often all that the generator held was deleted. Each time, the login starts again. */
  resets: number;
}

/** Opens the generator of one-time passwords, or sets its first password. */
export class OtpLoginScreen extends BaseScreen<object, State> {
  override state: State = {asks: false, isCovered: false, resets: 0};
  private timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    if (!appIsOtp()) return void this.letIn();
    void this.takeMessages();
    CrashReporter.getInstance().uploadFiles();
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  override onShow() {
    if (appIsOtp()) PushNotificationManager.handlePendingNotification();
    this.setState({isCovered: false});
  }

  override onHide() {
    this.setState({asks: true, isCovered: true});
  }

  override render() {
    const {asks, isCovered, isCalled, resets} = this.state;
    return (
      <OtpPage onBack={appIsOtp() ? undefined : () => this.onBackPress()} top={appIsOtp() && <MyLanguage />}>
        {asks && !isCovered ? (
          <Login
            key={resets}
            isCalled={isCalled}
            onCorrectPassword={() => openMainScreen(this)}
            onForgotten={() => askToActivateAgain(() => this.setState({resets: resets + 1}))}
            onPasswordEnter={password =>
              this.navigateTo('kolva-mobileApp.OtpRepeatPasswordScreen', {
                title: i18n('otp.repeatPasswordScreen.title'),
                statusBar: BaseScreen.TRANSPARENT_STATUSBAR_CONFIGS,
                passProps: {password},
              })
            }
          />
        ) : (
          <View style={styles.loader}>
            <Loader loading color="light" />
          </View>
        )}
      </OtpPage>
    );
  }

  private async takeMessages(): Promise<void> {
    void PushNotificationManager.requestPermission();
    this.setState({isCalled: await PushNotificationManager.interactOnQuitState(), asks: true});
  }

  /** Skips the password if the generator's owner is logged in to the bank. */
  private async letIn(): Promise<void> {
    const isOwner = isBankLogin() && (await isOwnerLoggedIn());
    const password = isOwner ? await readPassword().catch(() => undefined) : undefined;
    if (!password) return this.setState({asks: true});
    setPasswordLenInGlobalStore(password.length);
    // Check it again: the session may end, or the app be left, while this screen slides in.
    this.timer = setTimeout(() => void this.openUnlessLeft(), 1000);
  }

  private async openUnlessLeft(): Promise<void> {
    if (isBankLogin() && (await isOwnerLoggedIn())) openMainScreen(this);
    else this.setState({asks: true});
  }
}

const styles = StyleSheet.create({
  loader: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
});
