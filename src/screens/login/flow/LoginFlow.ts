import {configureForCustomer} from '../../../core/configuration/customerConfiguration';
import {preloadHome} from '../../../core/navigation/stackResets';
import {resetStoredData} from '../../../core/resetStoredData';
import {cancelLogin, takeOver, type AcceptedLogin, type LoginRequest} from '../../../core/signIn/session';
import {secondStepOf, SignIn, type Teller} from '../../../core/signIn/SignIn';
import {isUpdateForced} from '../../../domain/update/knownUpdate';
import {
  clearFingerprintIfUsernameChanged,
  disableFingerPrint,
  enableFingerPrint,
  endEarlierLogin,
  findBiometricUsername,
  type Credentials,
} from '../../../domain/biometrics/credentials';
import {isBiometricAvailable} from '../../../domain/biometrics/sensor';
import {isSameNumber} from '../../../domain/contacts/phoneNumbers';
import {isSameCustomer} from '../../../domain/customer/isSameCustomer';
import {SignatureSdk} from '../../../domain/signing/SignatureSdk';
import {i18n} from '../../../i18n/i18n';
import {readLastCustomer} from '../../../server/customerInformation';
import type {LoginParams} from '../../../server/LoginParams';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {GlobalStore} from '../../../store/GlobalStore';
import {succeeds} from '../../../util/succeeds';
import {cleanUsername} from '../../../util/texts';

/** What the login needs of the page that shows it. */
export interface LoginPage extends Teller {
  /** Asks whether the signing certificate of another customer may be removed from this phone. */
  mayRemoveCertificate(): Promise<boolean>;
  onLoggedIn(): void;
  /** Whether the customer is just closing the login. */
  isLeaving(): boolean;
  /** Called if the login ends without success after the bank has accepted the password. */
  onCancelled(): void;
}

/** Whether the last customer on this phone was somebody else; undefined if there was none. Rejects if nobody can tell. */
const isOtherCustomer = async (params: LoginParams): Promise<boolean | undefined> => {
  const known = await readLastCustomer();
  return known && !isSameCustomer(known, params);
};

/**
 * Whether the phone holds a signing certificate that is known to belong to a customer who was here before. It names its
 * owner by mobile number, which may change. On a phone that knows no customer, only the bank can tell whose it is.
 */
const hasOthersCertificate = async (params: LoginParams): Promise<boolean> => {
  if (!(await succeeds(SignatureSdk.certificateIsExist()))) return false;
  const owner = await SignatureSdk.getUser().catch(() => undefined);
  if (!owner || !params.mobileNumber || !isSameNumber(owner.phoneNumber, params.mobileNumber))
    return (await isOtherCustomer(params).catch(() => false)) === true;
  if (await SignatureSdk.isUnused().catch(() => false))
    await SignatureSdk.keepCertificate('before_login').catch(() => undefined);
  return false;
};

/**
 * The complete login: password; ticket or signature; at a customer's first login on this phone, the offer to log in by
 * fingerprint from now on; permissions and configuration; home.
 */
export class LoginFlow extends SignIn {
  /** Stored if the customer accepts the login by fingerprint; absent if it isn't offered. */
  private credentials?: Credentials;
  private login?: AcceptedLogin;
  /** As it was typed, or stored for the login by fingerprint. */
  private username = '';
  /** The customer has accepted the login by fingerprint before: that login has failed after the offer. */
  wantsFinger = false;
  /** The customer has agreed to remove the signing certificate of another one. */
  private removesCertificate = false;

  constructor(private readonly page: LoginPage) {
    super(page);
  }

  readonly submitPassword = ({username, password}: Credentials, type: string): Promise<void> =>
    this.run(() => this.logIn({username: cleanUsername(username), password}, type, false));

  /** Logs in with the stored credentials, after the sensor has recognised the phone's owner. */
  readonly submitBiometric = (credentials: Credentials): Promise<void> =>
    this.run(() => this.logIn(credentials, LOGIN_TYPES.USERNAME_PASSWORD, true));

  /** Switches the login by fingerprint on or off, as the customer has chosen, and completes the login. */
  readonly submitActivation = (isWanted: boolean): Promise<void> =>
    this.run(async () => {
      if (!isWanted) await disableFingerPrint().catch(() => undefined);
      else if (this.credentials)
        await this.whileWanted(
          enableFingerPrint(this.credentials.username, this.credentials.password).catch((error: Error) =>
            this.page.showError(i18n('general.error'), error.message),
          ),
        );
      await this.enter();
    });

  protected async accept(login: AcceptedLogin, {username}: LoginRequest): Promise<boolean> {
    this.login = login;
    this.removesCertificate = await this.whileWanted(hasOthersCertificate(login.params));
    if (this.removesCertificate && !(await this.whileWanted(this.page.mayRemoveCertificate()))) return false;
    // Nobody may sign with it.
    if (secondStepOf(login.params) === 'digitalSignature') await this.removeCertificate();
    GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: true});
    await takeOver(login);
    this.username = username;
    return true;
  }

  protected async onIdentified(): Promise<void> {
    // Not before the second step: a login that is given up there must not cost the owner their certificate or their
    // login by fingerprint.
    await this.removeCertificate();
    await this.whileWanted(clearFingerprintIfUsernameChanged(this.username));
    this.wantsFinger = (await this.whileWanted(findBiometricUsername())) !== undefined;
    if (await this.whileWanted(this.handPhoneOver())) this.change({step: 'activateBiometric'});
    else await this.enter();
  }

  protected takeBack(): void {
    const {login} = this;
    this.forget();
    if (!login) return;
    void cancelLogin(login);
    this.page.onCancelled();
  }

  private async logIn(credentials: Credentials, type: string, isBiometric: boolean): Promise<void> {
    if (isUpdateForced()) return;
    this.isBiometric = isBiometric;
    this.credentials = type === LOGIN_TYPES.USERNAME_PASSWORD && !isBiometric ? credentials : undefined;
    // Load the home screen's code while the bank answers; `enter` waits for it.
    preloadHome().catch(() => undefined);
    await this.submit({...credentials, type});
  }

  private async removeCertificate(): Promise<void> {
    if (!this.removesCertificate) return;
    this.removesCertificate = false;
    await this.whileWanted(SignatureSdk.logOut());
  }

  /** Removes what another customer has stored here. Returns whether to offer the login by fingerprint. */
  private async handPhoneOver(): Promise<boolean> {
    const params = SessionManager.getLoginParams() ?? {};
    const isOther = await isOtherCustomer(params).catch(() => 'perhaps' as const);
    if (isOther) {
      // Keep the credentials of a login by fingerprint: they are this customer's own, stored during a login that failed
      // later.
      const removal = resetStoredData(params.cif, this.isBiometric);
      // A secure store that fails altogether must not keep everybody out.
      await (isOther === 'perhaps' ? removal.catch(() => undefined) : removal);
    }
    if (!this.credentials) return false;
    const isOffered = isOther !== false || (await endEarlierLogin().catch(() => false));
    return isOffered && isBiometricAvailable();
  }

  private async enter(): Promise<void> {
    // If this fails, the customer isn't logged in: the home screen would have nothing to show.
    await this.whileWanted(configureForCustomer().then(preloadHome));
    if (this.page.isLeaving()) return this.cancel();
    this.forget();
    this.page.onLoggedIn();
  }

  private forget(): void {
    this.credentials = undefined;
    this.login = undefined;
  }
}
