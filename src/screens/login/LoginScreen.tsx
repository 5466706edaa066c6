import configuration from 'build/configuration';
import {createRef} from 'react';
import {UpdateModal} from '../../components/update/UpdateModal';
import {AppConfiguration} from '../../core/AppConfiguration';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {isNavigationLocked} from '../../core/navigation/navigationLock';
import {preloadHome} from '../../core/navigation/stackResets';
import {getUpdateInfo} from '../../core/update/knownUpdate';
import {savedCardsBeforeLogin} from '../../domain/accounts/savedCardsBeforeLogin';
import {findBiometricUsername} from '../../domain/biometrics/credentials';
import {getBiometricInfo} from '../../domain/biometrics/sensor';
import {PushNotificationManager} from '../../domain/notifications/PushNotificationManager';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import {i18n} from '../../i18n/i18n';
import type {SensorType} from '../../platform/biometrics/types';
import {Navigation} from '../../platform/navigation';
import {storage} from '../../platform/storage';
import {CrashReporter} from '../../server/CrashReporter';
import {watchForVoidAnswers} from '../../server/currentLogin';
import type {MenuItem} from '../../server/services/configuration';
import {SessionManager} from '../../server/SessionManager';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {LOGIN_TEMPLATES} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {OBSERVER_TOPICS} from '../../store/observer';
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

/** Until the page asks the bank again by itself, in milliseconds. Each pause is twice as long: it may be in trouble. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 60_000;

/** The menus of the last start. What they show depends on the permissions of that start. */
const cachedMenus = (): MenuItem[] | undefined =>
  (GlobalStore.get(KEYS.PERMISSIONS) && GlobalStore.get(KEYS.LOGIN_MENU_LIST)) || undefined;

/** A certificate that isn't known to belong to anybody is left over from a sign-up that failed. */
const removeOrphanedCertificate = async (): Promise<void> => {
  await SignatureSdk.certificateIsExist();
  if (!(await storage.getItem(STORED.DIGITAL_SIGNING_CERTIFICATE_TYPE))) await SignatureSdk.logOut();
};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoginScreen': undefined;
  }
}

/** The door of the bank: what everybody may use, and the login. */
export class LoginScreen extends BaseScreen<object, State> {
  override state: State = {};
  private readonly menus = new Loadable<MenuItem[]>(cachedMenus());
  private readonly login = createRef<Login>();
  private readonly updatePrompt = createRef<UpdateModal>();
  private readonly signUp = signUpWays(this);
  private nextAttempt?: ReturnType<typeof setTimeout>;
  private pause = FIRST_PAUSE;
  private waitsInVain = watchForVoidAnswers();
  /** The bank has said what comes first, such as an update. */
  private isStarted = false;
  private asksForFinger = false;

  constructor(props: ScreenProps) {
    super(props);
    this.subscribe([OBSERVER_TOPICS.BIOMETRIC_CHANGE_STATE], () => void this.prepareBiometricLogin());
  }

  /** Whoever waits for the bank after showing their finger only gives that up. */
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
    // The calendar may have been changed.
    this.forceUpdate();
    // There may have been a login to another channel.
    this.resumeStartUp();
  }

  override onHide() {
    goOnWithoutShortcut();
    // Whoever has gone elsewhere isn't asked for their finger there, nor torn away by a late answer.
    this.login.current?.hideSensor();
    this.cancelWaiting();
    // What the customer begins may need what is missing.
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
        <UpdateModal ref={this.updatePrompt} />
      </>
    );
  }

  /**
   * All that the page needs of the bank. What it has already stays when that fails: then nobody sees that the rest is
   * missing, such as what a payment by card asks for, and the page tries again by itself.
   */
  readonly connectToTheInternet = async (): Promise<void> => {
    clearTimeout(this.nextAttempt);
    this.waitsInVain = watchForVoidAnswers();
    await this.menus.load(async () => {
      await AppConfiguration.initServerConfigsAndPermissions();
      // The bank may offer its generator now.
      this.forceUpdate();
      const update = getUpdateInfo();
      if (update?.forceUpdate) {
        this.login.current?.hideSensor();
        void this.updatePrompt.current?.showUpdateModal(update);
      } else void followLaunchedShortcut().then(this.onStarted);
      return GlobalStore.get(KEYS.LOGIN_MENU_LIST) ?? [];
    });
    const {data, error} = this.menus.state;
    if (!data || error === undefined) return;
    this.nextAttempt = setTimeout(this.resumeStartUp, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  };

  /** Asks once more for what has failed, or has become void by a login that came to nothing. */
  private readonly resumeStartUp = () => {
    const isMissing = this.menus.state.error !== undefined || this.waitsInVain();
    if (isMissing && !SessionManager.isLogin()) void this.connectToTheInternet();
  };

  /** Answers whether somebody was waiting for the bank to let them in. */
  private cancelWaiting(): boolean {
    const flow = this.login.current?.flow;
    if (!flow?.state.busy) return false;
    flow.cancel();
    return true;
  }

  /** It may have taken away the credentials of the customer before, or left new ones. */
  private readonly onLoginCancelled = () => {
    this.resumeStartUp();
    void this.prepareBiometricLogin(false);
  };

  /** The bank says whether the sheet leads to the sign-up, too. */
  private readonly openLogin = () => {
    this.login.current?.showForm();
    this.resumeStartUp();
    // Its code comes while the customer types.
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
    this.askForFinger();
  };

  /** The phone's question can't be taken back: it would stay in front of what opens after it. */
  private askForFinger(): void {
    if (!this.isStarted || !this.asksForFinger) return;
    this.asksForFinger = false;
    // Whoever has begun something else meanwhile isn't interrupted.
    const isFree = Navigation.isInReach(this.currentComponentId) && !isNavigationLocked();
    if (isFree && !getUpdateInfo()) this.login.current?.showSensor();
  }

  /** A face is recognised without being asked for: there the customer begins. */
  private async prepareBiometricLogin(mayAsk = true): Promise<void> {
    try {
      const {type} = await getBiometricInfo();
      const sensor = (await findBiometricUsername()) === undefined ? undefined : type;
      this.setState({sensor});
      this.asksForFinger = mayAsk && sensor !== undefined && sensor !== 'Face ID';
      this.askForFinger();
    } catch {
      this.setState({sensor: undefined});
    }
  }
}
