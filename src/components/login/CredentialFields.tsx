import {missingFault} from '../forms/fieldFaults';
import {useForm} from '../../core/Form';
import type {Credentials} from '../../domain/biometrics/credentials';
import type {TextKey} from '../../i18n/keys';
import {Icons} from '../../theme/Icons';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {cleanUsername} from '../../util/texts';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {PasswordField} from './PasswordField';

/**
 * The form for a user name and a password. Both are kept only in its state. `missing` is the error of an empty field.
 */
export const useCredentials = (submit: (typed: Credentials) => Promise<void>, missing: TextKey) => {
  return useForm({
    first: {username: '', password: ''},
    check: ({username, password}) => ({
      username: missingFault(cleanUsername(username), missing),
      password: missingFault(password, missing),
    }),
    submit,
  });
};

interface CredentialFieldsProps {
  form: ReturnType<typeof useCredentials>;
  placeholders: {username: string; password?: string};
}

/** The user name and the password of a login. */
export const CredentialFields = ({form, placeholders}: CredentialFieldsProps) => (
  <>
    <CustomTextInput
      {...form.field('username')}
      icon={Icons.user}
      placeholder={placeholders.username}
      accessibilityLabel={AccessibilityLabels.LOGIN_FORM_USERNAME}
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={() => form.focus('password')}
    />
    <PasswordField
      {...form.field('password')}
      icon={Icons.lock}
      placeholder={placeholders.password}
      accessibilityLabel={AccessibilityLabels.LOGIN_FORM_PASSWORD}
      onSubmit={form.send}
    />
  </>
);
