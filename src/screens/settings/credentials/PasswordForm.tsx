import {useEffect, useRef, useState} from 'react';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {NewPasswordInput} from '../../../components/inputs/NewPasswordInput';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {Services} from '../../../server/Services';
import type {PasswordRules} from '../../../server/services/login';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {ChangeForm} from './ChangeForm';
import {describeRules, findFault, type TypedPasswords} from './passwordRules';

interface PasswordFormProps {
  accessibilityLabel: string;
  /** Whose rules hold. */
  action: 'CHANGE' | 'CHANGE_SECOND';
  /** The keys of the texts. */
  texts: Record<'help' | 'current' | 'next' | 'repeated' | 'button', TextKey>;
  /** Gives what the customer reads after the change. */
  change: (passwords: {currentPassword: string; newPassword: string}) => Promise<string>;
}

const CHANNEL = 'MOBILE_SERVICES_GPRS';
const REFUSALS = {invalid_credential_error: 'exceptions.login.invalid_old_password_error'} as const;
const NOTHING_TYPED: TypedPasswords = {current: '', next: '', repeated: ''};

/** Without an answer the customer goes on: the bank refuses what is too weak. */
const useRules = (action: PasswordFormProps['action']): PasswordRules | undefined => {
  const [rules, setRules] = useState<PasswordRules>();
  useEffect(() => {
    Services.passwordStrength({channelName: CHANNEL, action}).then(
      ({data}) => setRules(data.minStrengthLength ? data : undefined),
      () => undefined,
    );
  }, [action]);
  return rules;
};

/** The current password, and twice the new one. */
export const PasswordForm = ({accessibilityLabel, action, texts, change}: PasswordFormProps) => {
  const rules = useRules(action);
  const minStrength = rules?.minStrengthLength ?? 0;
  const typed = useRef(NOTHING_TYPED);
  const type = (part: Partial<TypedPasswords>) => {
    typed.current = {...typed.current, ...part};
  };
  const submit = async () => {
    const {current: currentPassword, next: newPassword} = typed.current;
    const message = await change({currentPassword, newPassword});
    typed.current = NOTHING_TYPED;
    return message;
  };
  return (
    <ChangeForm
      accessibilityLabel={accessibilityLabel}
      help={i18n(texts.help)}
      rules={rules && describeRules(rules)}
      buttonTitle={i18n(texts.button)}
      findFault={() => findFault(typed.current, minStrength)}
      change={submit}
      refusals={REFUSALS}
    >
      <CustomTextInput
        accessibilityLabel={AccessibilityLabels.CURRENT_PASSWORD}
        placeholder={i18n(texts.current)}
        icon={Icons.openLock}
        required
        secureTextEntry
        allowSecureCharacters
        onChangeText={current => type({current})}
      />
      <NewPasswordInput
        accessibilityLabel={AccessibilityLabels.NEW_PASSWORD}
        placeholder={i18n(texts.next)}
        required
        minStrength={minStrength}
        onChangeText={next => type({next})}
      />
      <CustomTextInput
        accessibilityLabel={AccessibilityLabels.REPEAT_NEW_PASSWORD}
        placeholder={i18n(texts.repeated)}
        icon={Icons.repeatPass}
        required
        secureTextEntry
        allowSecureCharacters
        onChangeText={repeated => type({repeated})}
      />
    </ChangeForm>
  );
};
