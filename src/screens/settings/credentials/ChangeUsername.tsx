import {BaseScreen} from '../../../core/BaseScreen';
import {UsernameForm} from './UsernameForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangeUsername': undefined;
  }
}

/** Changes the user name of the login. */
export class ChangeUsername extends BaseScreen {
  override render() {
    // After an unknown outcome, log out: when a session ends, the app asks only for the password and sends the stored
    // name.
    return <UsernameForm onUncertain={() => this.logoutAndResetToLoginScreen()} />;
  }
}
