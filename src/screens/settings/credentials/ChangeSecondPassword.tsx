/*
 * Feeds the shared password form with the texts, the action and the request of a second password,
 * which is separate from that of the login. Its `change` callback sends both passwords and
 * resolves with the success text. An unknown outcome pops the screen.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {PasswordForm} from './PasswordForm';

const TEXTS = {
  help: 'changeSecondPassword.helpText',
  current: 'changeSecondPassword.currentPassword',
  next: 'changeSecondPassword.newPassword',
  repeated: 'changeSecondPassword.retypeNewPassword',
  button: 'changeSecondPassword.changePassword',
} as const;

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangeSecondPassword': undefined;
  }
}

/** Changes the password for payments from deposits. */
export class ChangeSecondPassword extends BaseScreen {
  override render() {
    return (
      <PasswordForm
        accessibilityLabel={AccessibilityLabels.CHANGE_SECOND_PASSWORD_SCREEN}
        action="CHANGE_SECOND"
        texts={TEXTS}
        change={async passwords => {
          // Unlike the change of the login password, this one does not touch the biometric login.
          // A rejection skips the success text.
          await Services.changeUserSecondPassword(passwords);
          return i18n('login.changePasswordSuccess');
        }}
        onUncertain={() => this.navigationPop()}
      />
    );
  }
}
