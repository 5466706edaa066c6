import {missingFault} from '../../../components/forms/fieldFaults';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm, type FormField} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../../core/overlays/show';
import {getPasswordLen, isPossiblePassword, readPassword, setPassword} from '../../../domain/otp/password';
import {i18n} from '../../../i18n/i18n';
import {localizeNumbers} from '../../../util/digits';
import {replacePlaceholders} from '../../../util/placeholders';

const MOST_CHARACTERS = 50;

const PasswordField = ({title, ...field}: FormField & {title: string}) => (
  <CustomTextInput
    {...field}
    placeholder={title}
    secureTextEntry
    number
    keyboardType="number-pad"
    maxLength={MOST_CHARACTERS}
  />
);

interface Passwords {
  current: string;
  next: string;
  repeated: string;
}

const ChangePassword = ({sheet, passwordLen}: {sheet: OpenModal; passwordLen: number}) => {
  const missing = (text: string) => missingFault(text, 'otp.settingsScreen.fillAllInputs');
  const length = localizeNumbers(passwordLen);
  const form = useForm<Passwords, void>({
    first: {current: '', next: '', repeated: ''},
    newPassword: ['next', 'repeated'],
    check: ({current, next, repeated}) => ({
      current: missing(current),
      next: missing(next),
      repeated: missing(repeated),
    }),
    submit: change,
    texts: error => (error instanceof WrongPassword ? error.message : i18n('exceptions.general_unknown')),
    done: () => {
      sheet.close();
      showSuccess(i18n('general.success'), i18n('login.resetPasswordSuccess'));
    },
    sheet,
  });
  const suffix = ` (${length} ${i18n('general.digit')})`;
  return (
    <FormSheet form={form} other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}>
      <PasswordField title={i18n('otp.settingsScreen.currentPassword')} {...form.field('current')} />
      <PasswordField title={i18n('otp.settingsScreen.newPassword') + suffix} {...form.field('next')} />
      <PasswordField
        title={i18n('otp.settingsScreen.newPasswordRepeat') + suffix}
        {...form.field('repeated')}
      />
    </FormSheet>
  );
};

/** Its message tells the customer what to correct. */
class WrongPassword extends Error {}

const change = async ({current, next, repeated}: Passwords): Promise<void> => {
  if (current !== (await readPassword())) throw new WrongPassword(i18n('otp.settingsScreen.invalidPassword'));
  const length = getPasswordLen() ?? current.length;
  if (!isPossiblePassword(next, length))
    throw new WrongPassword(
      replacePlaceholders(i18n('otp.settingsScreen.newPasswordLength'), localizeNumbers(length)),
    );
  if (next !== repeated) throw new WrongPassword(i18n('otp.settingsScreen.newPasswordAndRepeatMismatch'));
  await setPassword(next);
};

/** Changes the generator's password. The length stays the same. */
export const askForNewPassword = (title: string): void =>
  showModal({
    title,
    bottomSheet: true,
    innerView: sheet => <ChangePassword sheet={sheet} passwordLen={getPasswordLen() ?? 0} />,
  });
