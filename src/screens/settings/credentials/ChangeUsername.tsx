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
    return <UsernameForm />;
  }
}
