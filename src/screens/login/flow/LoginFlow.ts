import {configureForCustomer} from '../../../core/configuration/customerConfiguration';
import {preloadHome} from '../../../core/navigation/stackResets';
import {resetStoredData} from '../../../core/resetStoredData';
import {endLogin, takeOver, type AcceptedLogin, type LoginRequest} from '../../../core/signIn/session';
import {loginMessageOf, SignIn, type Teller} from '../../../core/signIn/SignIn';
import {isUpdateForced} from '../../../core/update/knownUpdate';
import {
  clearFingerprintIfUsernameChanged,
  disableFingerPrint,
  enableFingerPrint,
  endEarlierLogin,
  type Credentials,
} from '../../../domain/biometrics/credentials';
import {isBiometricAvailable} from '../../../domain/biometrics/sensor';
import {isSameNumber} from '../../../domain/contacts/phoneNumbers';
import {isSameCustomer} from '../../../domain/customer/isSameCustomer';
import {SignatureSdk} from '../../../domain/signing/SignatureSdk';
import {i18n} from '../../../i18n/i18n';
import {readCustomerInformation} from '../../../server/customerInformation';
import type {LoginParams} from '../../../server/LoginParams';
import {errorRecordOf} from '../../../server/ServiceError';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {GlobalStore} from '../../../store/GlobalStore';
import {succeeds} from '../../../util/succeeds';
import {cleanUsername} from '../../../util/texts';

/** What the login needs of the page that shows it. */
export interface LoginPage extends Teller {
  /** The signing certificate on this phone belongs to somebody else. May it go? */
  mayRemoveCertificate(): Promise<boolean>;
  /** The credentials kept for it are wrong, and have been removed. */
  onBiometricDisabled(reason: string): void;
  onLoggedIn(): void;
  /** The bank had accepted the password, and nobody is logged in after all. */
  onCancelled(): void;
}

/** Whose phone it has been so far. */
const isOtherCustomer = async (params: LoginParams): Promise<boolean | undefined> => {
  const known = (await readCustomerInformation()).MOBILE_BANK?.BANK;
  return known && !isSameCustomer(known, params);
};

/**
 * A certificate names its owner by their mobile number, which may change later. So once they have logged in here, it
 * belongs to the customer whom the phone knows. Without a number nobody can tell that it is somebody else's.
 */
const ownsCertificate = async (params: LoginParams): Promise<boolean> => {
  const owner = await SignatureSdk.getUser().catch(() => undefined);
  const isUnused = await SignatureSdk.isUnused().catch(() => false);
  if (owner && params.mobileNumber && isSameNumber(owner.phoneNumber, params.mobileNumber)) {
    if (isUnused) await SignatureSdk.keepCertificate('before_login').catch(() => undefined);
    return true;
  }
  const isOther = await isOtherCustomer(params);
  if (isOther === undefined || (!isOther && isUnused)) return !owner || !params.mobileNumber;
  return !isOther;
};

/**
 * The whole way into the bank: password; ticket or signature; at a customer's first login on this phone, the offer to
 * log in by fingerprint from now on; permissions and configuration; home.
 */
export class LoginFlow extends SignIn {
  /** What the login by fingerprint would keep; absent when it isn't to be offered. */
  private credentials?: Credentials;
  private login?: AcceptedLogin;

  constructor(private readonly page: LoginPage) {
    super(page);
  }

  readonly submitPassword = ({username, password}: Credentials, type: string): Promise<void> =>
    this.run(() => this.logIn({username: cleanUsername(username), password}, type, false));

  /** The owner of the phone has been recognised: the credentials that they left here log them in. */
  readonly submitBiometric = (credentials: Credentials): Promise<void> =>
    this.run(() => this.logIn(credentials, LOGIN_TYPES.USERNAME_PASSWORD, true));

  /** The customer has decided on the login by fingerprint. */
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
    if (!(await this.whileWanted(this.takeCertificateAway(login.params)))) return false;
    GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: true});
    await takeOver(login);
    await clearFingerprintIfUsernameChanged(username);
    return true;
  }

  protected async onIdentified(): Promise<void> {
    if (await this.whileWanted(this.handPhoneOver())) this.change({step: 'activateBiometric'});
    else await this.enter();
  }

  protected takeBack(): void {
    const {login} = this;
    this.forget();
    if (!login) return;
    void endLogin(login);
    this.page.onCancelled();
  }

  protected override async refuse(error: unknown): Promise<void> {
    if (!this.isBiometric || errorRecordOf(error).key !== 'invalid_credential_error')
      return super.refuse(error);
    await disableFingerPrint().catch(() => undefined);
    this.page.onBiometricDisabled(loginMessageOf(error));
  }

  private async logIn(credentials: Credentials, type: string, isBiometric: boolean): Promise<void> {
    // The page says so, and lets nobody past.
    if (isUpdateForced()) return;
    this.isBiometric = isBiometric;
    this.credentials = type === LOGIN_TYPES.USERNAME_PASSWORD && !isBiometric ? credentials : undefined;
    // The home screen's code comes while the bank answers. Without it nobody enters.
    preloadHome().catch(() => undefined);
    await this.submit({...credentials, type});
  }

  /** Another customer's certificate goes, unless the customer wants it to stay: then it answers false. */
  private async takeCertificateAway(params: LoginParams): Promise<boolean> {
    if (!(await succeeds(SignatureSdk.certificateIsExist())) || (await ownsCertificate(params))) return true;
    if (!(await this.page.mayRemoveCertificate())) return false;
    await SignatureSdk.logOut();
    return true;
  }

  /** Nothing of another customer stays. Answers whether the login by fingerprint is to be offered. */
  private async handPhoneOver(): Promise<boolean> {
    const isOther = await isOtherCustomer(SessionManager.getLoginParams() ?? {});
    // What the customer has just logged in with is their own: an earlier login may have failed after they chose it.
    if (isOther) await resetStoredData(SessionManager.getLoginParams()?.cif, this.isBiometric);
    if (!this.credentials) return false;
    const isOffered = isOther !== false || (await endEarlierLogin().catch(() => false));
    return isOffered && isBiometricAvailable();
  }

  private async enter(): Promise<void> {
    // A customer who can't be shown anything isn't logged in.
    await this.whileWanted(configureForCustomer().then(preloadHome));
    this.forget();
    this.page.onLoggedIn();
  }

  private forget(): void {
    this.credentials = undefined;
    this.login = undefined;
  }
}
