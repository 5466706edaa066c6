import {useEffect, useEffectEvent, type Ref} from 'react';
import {i18n} from '../../i18n/i18n';
import {onReturn} from '../../platform/presence';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {CustomTextInputProps} from '../inputs/textInput/props';

interface PasswordFieldProps extends Pick<
  CustomTextInputProps,
  | 'value'
  | 'onChangeText'
  | 'error'
  | 'displayError'
  | 'isTried'
  | 'icon'
  | 'placeholder'
  | 'accessibilityLabel'
> {
  ref?: Ref<CustomTextInput>;
  /** Called when the customer presses the keyboard's enter key. */
  onSubmit: () => Promise<void>;
}

/**
 * The field for the password of a login. Accepts every character, unlike other fields. What was typed but not sent is
 * gone when the app comes back after a while: somebody else may hold the phone, and would only have to confirm it.
 */
export const PasswordField = ({
  onSubmit,
  placeholder = i18n('login.password'),
  ...field
}: PasswordFieldProps) => {
  const empty = useEffectEvent(() => {
    if (field.value) field.onChangeText?.('');
  });
  useEffect(() => {
    const listener = onReturn(empty);
    return () => listener.remove();
  }, []);
  return (
    <CustomTextInput
      {...field}
      placeholder={placeholder}
      secureTextEntry
      allowSecureCharacters
      returnKeyType="go"
      onSubmitEditing={() => void onSubmit()}
    />
  );
};
