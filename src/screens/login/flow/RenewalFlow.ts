import {configureForCustomer} from '../../../core/configuration/customerConfiguration';
import {takeOver, wrongCustomer, type AcceptedLogin} from '../../../core/signIn/session';
import {SignIn, type Teller} from '../../../core/signIn/SignIn';
import {
  findBiometricUsername,
  isSameUsername,
  type Credentials,
} from '../../../domain/biometrics/credentials';
import {isSameCustomer} from '../../../domain/customer/isSameCustomer';
import {within} from '../../../platform/within';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../../store/constants/login';
import {GlobalStore} from '../../../store/GlobalStore';
import {succeeds} from '../../../util/succeeds';

/** In milliseconds. */
const PATIENCE = 5000;

/** Set until the second step is done, so that the password alone opens nothing else on this phone. */
const setTemporary = (value: boolean) => GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value});

const loggedIn = () => SessionManager.getLoginParams() ?? {};

/** Whether the credentials stored for the login by fingerprint are this customer's own. */
export const ownsBiometricLogin = async (): Promise<boolean> => {
  const kept = await findBiometricUsername();
  return kept !== undefined && isSameUsername(kept, loggedIn().username ?? '');
};

/** Logs the same customer in again after the bank has ended the session. */
export class RenewalFlow extends SignIn {
  /** The customer has proved who they are: nothing is left to cancel. */
  isPassed = false;

  constructor(
    teller: Teller,
    private readonly onRenewed: () => void,
  ) {
    super(teller);
  }

  readonly submitPassword = (password: string): Promise<void> =>
    this.run(() => this.renew(password, loggedIn().loginType ?? LOGIN_TYPES.USERNAME_PASSWORD, false));

  readonly submitBiometric = ({password}: Credentials): Promise<void> =>
    this.run(() => this.renew(password, LOGIN_TYPES.USERNAME_PASSWORD, true));

  /**
   * Always sends the present user name: the screens below show this customer's data, so nobody else may log in here.
   */
  private renew(password: string, type: string, isBiometric: boolean): Promise<void> {
    const {username = '', channelKey} = loggedIn();
    this.isBiometric = isBiometric;
    return this.submit({username, password, type, channelKey});
  }

  protected async accept({params, cookies}: AcceptedLogin): Promise<boolean> {
    // The user name may have gone to another customer since.
    if (!isSameCustomer(loggedIn(), params)) throw wrongCustomer();
    setTemporary(true);
    // What the bank leaves out, such as the name, is as before.
    await takeOver({params: {...loggedIn(), ...params}, cookies});
    return true;
  }

  protected async onIdentified(): Promise<void> {
    setTemporary(false);
    this.isPassed = true;
    // What the customer may do can have changed since. If the bank doesn't say so in time, it is as before.
    await this.whileWanted(succeeds(within(PATIENCE, configureForCustomer())));
    this.onRenewed();
  }

  protected takeBack(): void {
    setTemporary(false);
  }
}
