import type {Ref} from 'react';
import {i18n} from '../../i18n/i18n';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {CustomTextInputProps} from '../inputs/textInput/props';

interface PasswordFieldProps extends Pick<
  CustomTextInputProps,
  'value' | 'onChangeText' | 'error' | 'displayError' | 'icon' | 'placeholder' | 'accessibilityLabel'
> {
  ref?: Ref<CustomTextInput>;
  /** Called when the customer presses the keyboard's enter key. */
  onSubmit: () => Promise<void>;
}

/** A password field. Accepts every character, unlike other fields. */
export const PasswordField = ({
  onSubmit,
  placeholder = i18n('login.password'),
  ...field
}: PasswordFieldProps) => (
  <CustomTextInput
    {...field}
    placeholder={placeholder}
    secureTextEntry
    allowSecureCharacters
    returnKeyType="go"
    onSubmitEditing={() => void onSubmit()}
  />
);
