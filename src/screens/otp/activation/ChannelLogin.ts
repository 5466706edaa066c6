import {takeOver, type AcceptedLogin} from '../../../core/signIn/session';
import {SignIn, type Teller} from '../../../core/signIn/SignIn';
import type {Credentials} from '../../../domain/biometrics/credentials';
import {SigningFailure} from '../../../domain/signing/SigningFailure';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {appIsOtp} from '../../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {clearUserDataFromGlobalStore} from '../../../store/customerData';
import {GlobalStore} from '../../../store/GlobalStore';
import {cleanUsername} from '../../../util/texts';
import type {Channel} from './activationWays';

/** Whether the present login is to another channel, made only to activate a generator or to choose its cards. */
export const isChannelLogin = (): boolean => SessionManager.getLoginParams()?.channelKey !== undefined;

/** Whether a customer of this app is logged in and has passed the second step. */
export const isBankLogin = (): boolean =>
  SessionManager.isLogin() && !SessionManager.isTemporarySession() && !isChannelLogin();

/** Ends a login to another channel; a login to this app continues. Call when the screens that need it are left. */
export const endChannelLogin = (): void => {
  if (!isChannelLogin()) return;
  clearUserDataFromGlobalStore();
  // The customer is logged out here, whatever the bank answers.
  Services.logout().catch(() => undefined);
};

/** The login to another channel: password; ticket or signature. */
export class ChannelLogin extends SignIn {
  private channel: Channel = 'mobile';

  constructor(
    teller: Teller,
    /** Runs after the login. The form shows its loader until this has ended. */
    private readonly onLoginSuccess: () => unknown,
  ) {
    super(teller);
  }

  readonly submitPassword = ({username, password}: Credentials, channelKey: Channel): Promise<void> =>
    this.run(() => {
      this.channel = channelKey;
      const type = LOGIN_TYPES.USERNAME_PASSWORD;
      return this.submit({username: cleanUsername(username), password, type, channelKey});
    });

  protected async accept({params, cookies}: AcceptedLogin): Promise<boolean> {
    GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: true});
    await takeOver({params: {...params, channelKey: this.channel}, cookies});
    return true;
  }

  protected async onIdentified(): Promise<void> {
    GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: false});
    await this.whileWanted(Promise.resolve(this.onLoginSuccess()));
    // Clear the form, so that nothing typed stays below the next screen.
    this.startOver();
  }

  protected takeBack(): void {
    endChannelLogin();
  }

  /** The generator's own app has no page where the customer could get a certificate. */
  protected override tell(error: unknown): void {
    if (appIsOtp() && error instanceof SigningFailure && error.needsCertificate)
      this.teller.showError(
        i18n('general.error'),
        i18n('otp.channelAuthenticationScreen.signatureUnavailable'),
        {timeout: 10_000},
      );
    else super.tell(error);
  }
}
