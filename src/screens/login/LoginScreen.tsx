import configuration from 'build/configuration';
import {createRef} from 'react';
import {AppConfiguration} from '../../core/AppConfiguration';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {isShortcutOpening} from '../../core/menus/launcherShortcuts';
import {isNavigationLocked} from '../../core/navigation/navigationLock';
import {preloadHome} from '../../core/navigation/stackResets';
import {getUpdateInfo, isUpdateForced} from '../../domain/update/knownUpdate';
import {savedCardsBeforeLogin} from '../../domain/accounts/savedCardsBeforeLogin';
import {findBiometricUsername} from '../../domain/biometrics/credentials';
import {getBiometricInfo} from '../../domain/biometrics/sensor';
import {PushNotificationManager} from '../../domain/notifications/PushNotificationManager';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import {isOfSigner} from '../../domain/signing/signer';
import {i18n} from '../../i18n/i18n';
import type {SensorType} from '../../platform/biometrics/types';
import {Navigation} from '../../platform/navigation';
import {inFront} from '../../platform/inFront';
import {storage} from '../../store/storage';
import {CrashReporter} from '../../server/CrashReporter';
import {watchForDroppedAnswers} from '../../server/currentLogin';
import type {MenuItem} from '../../server/services/configuration';
import {SessionManager} from '../../server/SessionManager';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {LOGIN_TEMPLATES} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {OBSERVER_TOPICS} from '../../store/topics';
import {explainEarlierLogin} from './explainEarlierLogin';
import {LoginButtons} from './form/LoginButtons';
import {awaitShortcuts, followLaunchedShortcut, goOnWithoutShortcut} from './launcherShortcuts';
import {Login} from './Login';
import {LoginTemplate1} from './page/LoginTemplate1';
import {LoginTemplate2} from './page/LoginTemplate2';
import {signUpWays} from './signUp/signUpWays';

const hasPicture = configuration.LOGIN_TEMPLATE === LOGIN_TEMPLATES.loginTemplate2;
const Template = hasPicture ? LoginTemplate2 : LoginTemplate1;

interface State {
  /** Present when the login by fingerprint or face is possible. */
  sensor?: SensorType;
}

/**
 * Delay in ms before the page asks the bank again after a failure. It doubles each time, to spare a bank in trouble.
 */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 60_000;

/** The menus stored at the last start. They depend on its permissions, so both have to be there. */
const cachedMenus = (): MenuItem[] | undefined =>
  (GlobalStore.get(KEYS.PERMISSIONS) && GlobalStore.get(KEYS.LOGIN_MENU_LIST)) || undefined;

/**
 * Removes a signing certificate without a stored type: its sign-up was never completed. A customer who needed it for
 * their login keeps it: the phone may have ended the app behind the screens of the signing component.
 */
const removeOrphanedCertificate = async (): Promise<void> => {
  await SignatureSdk.certificateIsExist();
  if (await storage.getItem(STORED.DIGITAL_SIGNING_CERTIFICATE_TYPE)) return;
  if (await isOfSigner()) await SignatureSdk.keepCertificate('unused');
  else await SignatureSdk.logOut();
};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoginScreen': undefined;
  }
}

/** The page for customers who aren't logged in: the menus that everybody may use, and the login. */
export class LoginScreen extends BaseScreen<object, State> {
  override state: State = {};
  private readonly menus = new Loadable<MenuItem[]>(cachedMenus());
  private readonly login = createRef<Login>();
  private readonly signUp = signUpWays(this);
  private nextAttempt?: ReturnType<typeof setTimeout>;
  private pause = FIRST_PAUSE;
  private waitsInVain = watchForDroppedAnswers();
  /** True once the bank has answered, no update is compulsory and the shortcut that started the app is handled. */
  private isStarted = false;
  private asksForFinger = false;

  constructor(props: ScreenProps) {
    super(props);
    this.subscribe([OBSERVER_TOPICS.BIOMETRIC_CHANGE_STATE], () => void this.prepareBiometricLogin());
  }

  /** Cancels a login that waits for the bank. Otherwise leaves the app. */
  override onBackPress = () => {
    if (!this.cancelWaiting()) this.exitApp();
  };

  override componentDidMount() {
    awaitShortcuts();
    void this.connectToTheInternet();
    void savedCardsBeforeLogin.getList().then(value => GlobalStore.set({key: KEYS.CARD_ITEMS, value}));
    removeOrphanedCertificate().catch(() => undefined);
    explainEarlierLogin().catch(() => undefined);
    void PushNotificationManager.interactOnQuitState().then(isOpened =>
      this.prepareBiometricLogin(!isOpened),
    );
    void PushNotificationManager.requestPermission();
    CrashReporter.getInstance().uploadFiles();
  }

  override componentWillUnmount() {
    goOnWithoutShortcut();
    clearTimeout(this.nextAttempt);
    this.menus.forget();
  }

  override onShow() {
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: 'login'});
    PushNotificationManager.handlePendingNotification();
    // Draws the date again: the calendar may have been changed.
    this.forceUpdate();
    // A login to another channel may have voided answers that this page waits for: ask again.
    this.resumeStartUp();
  }

  override onHide() {
    goOnWithoutShortcut();
    // Don't ask for a finger over another screen, and don't let a late login answer replace that screen.
    this.login.current?.hideSensor();
    this.cancelWaiting();
    // The next screen may need data that failed to load here.
    this.resumeStartUp();
  }

  override render() {
    return (
      <>
        <Template
          menus={this.menus}
          connect={this.connectToTheInternet}
          onOtpPress={() => this.navigateToOtpLoginScreen()}
          onCalendarPress={this.openCalendar}
        >
          <LoginButtons
            sensor={this.state.sensor}
            onPicture={hasPicture}
            onBiometricPress={this.showSensor}
            onLoginPress={this.openLogin}
          />
        </Template>
        <Login
          ref={this.login}
          menus={this.menus}
          signUp={this.signUp}
          onBiometricDisabled={() => this.setState({sensor: undefined})}
          onLoggedIn={() => this.resetToHomeScreen()}
          onCancelled={this.onLoginCancelled}
        />
      </>
    );
  }

  /**
   * Loads all that the page needs from the bank. After a failure the menus already shown stay. The customer can't see
   * then that other data is missing, such as what a card payment needs, so the page tries again by itself.
   */
  readonly connectToTheInternet = async (): Promise<void> => {
    clearTimeout(this.nextAttempt);
    this.waitsInVain = watchForDroppedAnswers();
    await this.menus.load(async () => {
      await AppConfiguration.initServerConfigsAndPermissions();
      // Draws the page again: the answer says whether the generator of one-time passwords is offered.
      this.forceUpdate();
      // It would lie over the prompt for the update.
      if (isUpdateForced()) this.login.current?.hideSensor();
      else void followLaunchedShortcut().then(this.onStarted);
      return GlobalStore.get(KEYS.LOGIN_MENU_LIST) ?? [];
    });
    const {data, error} = this.menus.state;
    if (!data || error === undefined) return;
    this.nextAttempt = setTimeout(this.resumeStartUp, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  };

  /** Loads again what has failed, or was dropped because of a login that didn't complete. */
  private readonly resumeStartUp = () => {
    const isMissing = this.menus.state.error !== undefined || this.waitsInVain();
    if (isMissing && !SessionManager.isLogin()) void this.connectToTheInternet();
  };

  /** Cancels a login that waits for the bank. Returns false if there is none. */
  private cancelWaiting(): boolean {
    const flow = this.login.current?.flow;
    if (!flow?.state.busy) return false;
    flow.cancel();
    return true;
  }

  /** The cancelled login may have removed or stored the credentials for the login by fingerprint. */
  private readonly onLoginCancelled = () => {
    this.resumeStartUp();
    void this.prepareBiometricLogin(false);
  };

  /** Also loads what is missing: the sheet needs it to know whether the bank offers a sign-up. */
  private readonly openLogin = () => {
    this.login.current?.showForm();
    this.resumeStartUp();
    // Load the home screen's code while the customer types.
    preloadHome().catch(() => undefined);
  };

  private readonly openCalendar = () =>
    this.navigateTo('kolva-mobileApp.ChangeCalenderScreen', {
      title: i18n('login.changeCalenderScreenTitle'),
    });

  private readonly showSensor = () => {
    this.asksForFinger = false;
    goOnWithoutShortcut();
    this.login.current?.showSensor();
  };

  private readonly onStarted = () => {
    this.isStarted = true;
    void this.askForFinger();
  };

  /**
   * Waits for the end of the start-up: the app can't close the system's fingerprint window, which would cover an update
   * prompt or the screen of a shortcut.
   */
  private async askForFinger(): Promise<void> {
    if (!this.isStarted || !this.asksForFinger) return;
    this.asksForFinger = false;
    // The customer may have left the app meanwhile, and come back for something else.
    await inFront();
    if (await isShortcutOpening()) return;
    // Don't interrupt a customer who has begun something else.
    const isFree = Navigation.isInReach(this.currentComponentId) && !isNavigationLocked();
    if (isFree && !getUpdateInfo()) this.login.current?.showSensor();
  }

  /**
   * Shows the sensor's button and asks for the finger. Face ID would log in whoever looks at the phone, so it waits for
   * a tap.
   */
  private async prepareBiometricLogin(mayAsk = true): Promise<void> {
    try {
      const {type} = await getBiometricInfo();
      const sensor = (await findBiometricUsername()) === undefined ? undefined : type;
      this.setState({sensor});
      this.asksForFinger = mayAsk && sensor !== undefined && sensor !== 'Face ID';
      void this.askForFinger();
    } catch {
      this.setState({sensor: undefined});
    }
  }
}
