import {ActionButtons} from '../../../components/basics/ActionButtons';
import {PasswordField} from '../../../components/login/PasswordField';
import {useForm} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';

interface PasswordFormProps {
  onSubmit: (password: string) => Promise<void>;
  onCancel: () => void;
}

/** The password alone: the bank knows whose it is. */
export const PasswordForm = ({onSubmit, onCancel}: PasswordFormProps) => {
  const form = useForm({
    first: {password: ''},
    check: ({password}) => ({password: password === '' ? i18n('validation.fillBlankInputs') : undefined}),
    submit: ({password}) => onSubmit(password),
  });
  return (
    <>
      <PasswordField {...form.field('password')} onSubmit={form.send} />
      <ActionButtons
        title={i18n('login.signIn')}
        onPress={form.send}
        other={{title: i18n('login.cancel'), onPress: onCancel}}
      />
    </>
  );
};
