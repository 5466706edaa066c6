/*
 * Keeps a single value, the password, which the customer types or the in-app code fills in. The
 * keyboard's submit and the button both call form.send, so they go through the same check before
 * onSubmit gets the value.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {PasswordField} from '../../../components/login/PasswordField';
import {InAppCode} from '../../../components/otp/InAppCode';
import {loginCodeTexts} from '../../../components/otp/loginCodeTexts';
import {useForm} from '../../../core/Form';
import {isInternalOtpEnabled} from '../../../domain/otp/settings';
import {i18n} from '../../../i18n/i18n';
import {OTP} from '../../../store/constants/login';

interface PasswordFormProps {
  /** True if the customer logs in with one-time passwords. */
  isOtp: boolean;
  onSubmit: (password: string) => Promise<void>;
  onCancel: () => void;
}

/** Asks only for the password; the user name is already known. */
export const PasswordForm = ({isOtp, onSubmit, onCancel}: PasswordFormProps) => {
  // The keys of first and check must match the name given to form.field and form.set below.
  const form = useForm({
    first: {password: ''},
    check: ({password}) => ({password: missingFault(password)}),
    // Returns the promise of onSubmit, so the form can follow the request to its end.
    submit: ({password}) => onSubmit(password),
  });
  const label = i18n(isOtp ? 'login.otp' : 'login.password');
  return (
    <>
      {isOtp && isInternalOtpEnabled() && (
        <InAppCode
          otpType={OTP.TYPES.MODERN_FIRST_PASSWORD}
          texts={loginCodeTexts(label)}
          value={form.state.values.password}
          onCode={code => form.set('password', code)}
        />
      )}
      <PasswordField {...form.field('password')} placeholder={label} onSubmit={form.send} />
      <ActionButtons
        leadsOn
        title={i18n('login.signIn')}
        onPress={form.send}
        other={{title: i18n('login.cancel'), onPress: onCancel}}
      />
    </>
  );
};
