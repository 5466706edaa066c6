import {BaseScreen} from '../../../core/BaseScreen';
import {UsernameForm} from './UsernameForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangeUsername': undefined;
  }
}

/** The name of the login. */
export class ChangeUsername extends BaseScreen {
  override render() {
    // Once the session ends, the app asks for the password alone: it has to know the name.
    return <UsernameForm onUncertain={() => this.logoutAndResetToLoginScreen()} />;
  }
}
