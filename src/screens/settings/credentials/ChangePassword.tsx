/*
 * Connects the shared password form to the request that replaces the login password. The form
 * calls `change` with the current and the new password, and the text that this resolves with is
 * what the customer reads. If the outcome stays unknown, the screen pops itself.
 */
import {sendCredentials} from '../../../components/login/sendCredentials';
import {BaseScreen} from '../../../core/BaseScreen';
import {endWithPassword} from '../../../domain/biometrics/endBiometricLogin';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {PasswordForm} from './PasswordForm';

const TEXTS = {
  help: 'login.enterChangePassInfo',
  current: 'login.oldPassword',
  next: 'login.newPassword',
  repeated: 'login.repNewPassword',
  button: 'login.changePassword',
} as const;

const change = async (passwords: {currentPassword: string; newPassword: string}): Promise<string> => {
  // If this rejects, the line below is skipped and the form gets the rejection, so
  // `endWithPassword` runs only after a successful change.
  await sendCredentials(Services.changeUserPassword(passwords));
  return endWithPassword(i18n('login.changePasswordSuccess'));
};

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangePassword': undefined;
  }
}

/** Changes the password of the login. */
export class ChangePassword extends BaseScreen {
  override render() {
    return (
      <PasswordForm
        accessibilityLabel={AccessibilityLabels.CHANGE_PASSWORD_SCREEN}
        action="CHANGE"
        texts={TEXTS}
        change={change}
        onUncertain={() => this.navigationPop()}
      />
    );
  }
}
