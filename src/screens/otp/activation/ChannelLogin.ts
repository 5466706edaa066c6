import {takeOver, type AcceptedLogin} from '../../../core/signIn/session';
import {SignIn, type Teller} from '../../../core/signIn/SignIn';
import type {Credentials} from '../../../domain/biometrics/credentials';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {clearUserDataFromGlobalStore} from '../../../store/customerData';
import {GlobalStore} from '../../../store/GlobalStore';
import {cleanUsername} from '../../../util/texts';
import type {Channel} from './activationWays';

/** Somebody has logged in to another channel, only to activate a generator or to choose its cards. */
export const isChannelLogin = (): boolean => SessionManager.getLoginParams()?.channelKey !== undefined;

/** A customer of this app is logged in, and owes the bank no second step. */
export const isBankLogin = (): boolean =>
  SessionManager.isLogin() && !SessionManager.isTemporarySession() && !isChannelLogin();

/** For the screens of that way, when they are left: the login ends with it. A login to this app goes on. */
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
    /** What follows; until it has ended, the form waits. */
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
    // Nothing that was typed stays below the next screen.
    this.startOver();
  }

  protected takeBack(): void {
    endChannelLogin();
  }
}
