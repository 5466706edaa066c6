/*
 * Draws the form in which a customer replaces a password, and leads from the typed values to the
 * message of success. The rules of the bank are loaded for the given `action`: their minimum
 * strength goes into the check and the input of the new password, their explanation into the help
 * button and the refusal of a weak password. On submit the form calls the caller's `change`, and
 * the resulting text goes to `tell`. `helpFor` then puts that text in place of the help while the
 * fields are empty.
 */
import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {NewPasswordInput} from '../../../components/inputs/NewPasswordInput';
import {describePasswordRules, weakPassword} from '../../../components/login/newPasswordRules';
import {RulesButton} from '../../../components/login/RulesButton';
import {useForm} from '../../../core/Form';
import {NEW_CREDENTIALS} from '../../../core/signIn/session';
import {useLoaded} from '../../../core/useLoaded';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {Services} from '../../../server/Services';
import type {PasswordRules} from '../../../server/services/login';
import {MOBILE_BANK_CHANNEL} from '../../../store/constants/login';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {findFaults} from './passwordRules';
import {useChangeTold} from './useChangeTold';
import {readPasswordRules} from '../../../domain/customer/readPasswordRules';

interface PasswordFormProps {
  accessibilityLabel: string;
  /** Names the password to the bank when its rules are loaded. */
  action: 'CHANGE' | 'CHANGE_SECOND';
  /**
   * Keys, not finished texts: the form translates them when it renders.
   */
  texts: Record<'help' | 'current' | 'next' | 'repeated' | 'button', TextKey>;
  /** Resolves with the text that the customer reads after the change. */
  change: (passwords: {currentPassword: string; newPassword: string}) => Promise<string>;
  /** Called if the outcome is unknown: leave the form, since a second try would fail if the password has changed. */
  onUncertain: () => void;
}

/**
 * The channel is fixed and only `action` varies, so the bank can answer with different rules for
 * the two passwords.
 */
const loadRules = async (action: PasswordFormProps['action']): Promise<PasswordRules> =>
  readPasswordRules((await Services.passwordStrength({channelName: MOBILE_BANK_CHANNEL, action})).data);

/** Asks for the current password, and twice for the new one. */
export const PasswordForm = ({accessibilityLabel, action, texts, change, onUncertain}: PasswordFormProps) => {
  // The form also works without the rules: the bank refuses a weak password.
  const {data: rules} = useLoaded(() => loadRules(action));
  // While there are no rules the minimum is 0 and the explanation is empty, so the form can be
  // used at once, without a button for the rules.
  const minStrength = rules?.minStrengthLength ?? 0;
  const explanation = rules ? describePasswordRules(rules) : [];
  const {tell, helpFor} = useChangeTold(i18n(texts.help));
  // The keys of `first` name the fields everywhere else: in `secrets`, in the faults, in the
  // refusals and in `form.field`. `about` is `NEW_CREDENTIALS` for the login password, the same
  // value that the user name form passes, and `CHANGE_SECOND` for the other one. A refusal for a
  // wrong current password is tied to the field `current`.
  const form = useForm({
    first: {current: '', next: '', repeated: ''},
    secrets: ['current', 'next', 'repeated'],
    newPassword: ['next', 'repeated'],
    check: typed => findFaults(typed, minStrength),
    // `repeated` stays behind: it serves only the comparison in `findFaults`.
    submit: ({current, next}) => change({currentPassword: current, newPassword: next}),
    texts: 'exceptions.credentials',
    about: action === 'CHANGE' ? NEW_CREDENTIALS : action,
    done: tell,
    unanswered: onUncertain,
    refusals: {
      ...weakPassword('next', explanation),
      invalid_credential_error: {field: 'current', text: 'exceptions.login.invalid_old_password_error'},
    },
  });
  // After a success the message stands in place of the help as long as all three fields are empty.
  // The first character typed brings the ordinary help back.
  return (
    <FormScreen
      form={form}
      accessibilityLabel={accessibilityLabel}
      help={helpFor(form.state.values)}
      helpAction={explanation.length > 0 && <RulesButton rules={explanation} />}
      button={i18n(texts.button)}
      buttonLabel={AccessibilityLabels.MAIN_BUTTON}
    >
      <CustomTextInput
        {...form.field('current')}
        accessibilityLabel={AccessibilityLabels.CURRENT_PASSWORD}
        placeholder={i18n(texts.current)}
        icon={Icons.openLock}
        required
        secureTextEntry
        allowSecureCharacters
      />
      <NewPasswordInput
        {...form.field('next')}
        accessibilityLabel={AccessibilityLabels.NEW_PASSWORD}
        placeholder={i18n(texts.next)}
        required
        minStrength={minStrength}
      />
      <CustomTextInput
        {...form.field('repeated')}
        accessibilityLabel={AccessibilityLabels.REPEAT_NEW_PASSWORD}
        placeholder={i18n(texts.repeated)}
        icon={Icons.repeatPass}
        required
        secureTextEntry
        allowSecureCharacters
      />
    </FormScreen>
  );
};
