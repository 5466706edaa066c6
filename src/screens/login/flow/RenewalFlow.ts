import {getUsernameAndPassword} from '../../../domain/biometrics/credentials';
import {SessionManager} from '../../../server/SessionManager';
import {LOGIN_TYPES} from '../../../store/constants/login';
import type {ShowNotice} from '../../../store/CurrentScreen';
import {takeOver, type AcceptedLogin} from './session';
import {SignIn} from './SignIn';

const loggedIn = () => SessionManager.getLoginParams() ?? {};

const normalise = (username = ''): string => username.trim().toLowerCase();

/** The credentials kept for the login by fingerprint, if they are those of the customer who is logged in. */
export const getOwnCredentials = async () => {
  const credentials = await getUsernameAndPassword();
  if (normalise(credentials.username) !== normalise(loggedIn().username))
    throw new Error('The credentials on this phone are those of somebody else.');
  return credentials;
};

/** The same customer proves once more who they are, since the bank has ended the session. */
export class RenewalFlow extends SignIn {
  constructor(
    showError: ShowNotice,
    private readonly onRenewed: () => void,
  ) {
    super(showError);
  }

  readonly submitPassword = (password: string): Promise<void> => {
    const {username = '', loginType: type = LOGIN_TYPES.USERNAME_PASSWORD, channelKey} = loggedIn();
    return this.run(() => {
      this.isBiometric = false;
      return this.submit({username, password, type, channelKey});
    });
  };

  readonly submitBiometric = (): Promise<void> =>
    this.run(async () => {
      this.isBiometric = true;
      const credentials = await getOwnCredentials();
      const {channelKey} = loggedIn();
      await this.submit({...credentials, type: LOGIN_TYPES.USERNAME_PASSWORD, channelKey});
    });

  protected async accept({params, cookies}: AcceptedLogin): Promise<boolean> {
    await takeOver({params: {...params, channelKey: loggedIn().channelKey}, cookies});
    return true;
  }

  protected onIdentified(): Promise<void> {
    this.onRenewed();
    return Promise.resolve();
  }
}
