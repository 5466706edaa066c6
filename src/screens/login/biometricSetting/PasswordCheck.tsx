/*
 * Asks for the password that belongs to a fixed user name and hands it to `activate`. The form
 * refuses an empty password, closes the sheet when `activate` resolves, and otherwise stays open
 * with a text made from the error.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {PasswordField} from '../../../components/login/PasswordField';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {ServiceError} from '../../../server/ServiceError';
import {Icons} from '../../../theme/Icons';

interface PasswordCheckProps {
  username: string;
  sheet: OpenModal;
  /**
   * Has to reject if the activation fails: resolving counts as success and closes the sheet.
   */
  activate: (password: string) => Promise<void>;
}

/** Keep the password in this form only, so that it is gone when the sheet closes. */
export const PasswordCheck = ({username, sheet, activate}: PasswordCheckProps) => {
  const form = useForm({
    first: {password: ''},
    // The bank would count an empty one among the attempts.
    check: ({password}) => ({password: missingFault(password)}),
    submit: ({password}) => activate(password),
    done: () => sheet.close(),
    // A refusal by the bank gets a text written for logins; whatever else `activate` rejects with,
    // such as a failure to store the credentials, shows its own message.
    texts: error =>
      error instanceof ServiceError
        ? ExceptionMessageResolver.getMessage(error, 'exceptions.login')
        : (error as Error).message,
    sheet,
  });
  return (
    <FormSheet
      form={form}
      button={i18n('login.activate')}
      other={{title: i18n('login.cancel'), onPress: () => sheet.close()}}
    >
      <CustomTextInput
        icon={Icons.user}
        placeholder={i18n('login.username')}
        value={username}
        editable={false}
      />
      <PasswordField {...form.field('password')} icon={Icons.lock} onSubmit={form.send} />
    </FormSheet>
  );
};
