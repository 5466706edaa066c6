/*
 * Draws the login fields without keeping what is typed: the values come from `account`, and each
 * edit goes back to the owner through `onChange`.
 */
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {i18n} from '../../i18n/i18n';
import type {Account} from './newCustomer';
import {PasswordStrength} from './PasswordStrength';

interface AccountFormProps {
  account: Account;
  onChange: (change: Partial<Account>) => void;
}

/** The name and password for the login. */
export const AccountForm = ({account, onChange}: AccountFormProps) => {
  // The name picks the value, the placeholder and the changed key. Typing in `username` reports
  // only `{username: text}`, so the owner has to merge it.
  const field = (name: keyof Account, masked = false) => (
    <CustomTextInput
      secureTextEntry={masked}
      allowSecureCharacters={masked}
      placeholder={i18n(`digitalSigning.formPlaceholders.${name}`)}
      value={account[name]}
      onChangeText={text => onChange({[name]: text})}
    />
  );
  return (
    <>
      {field('username')}
      {field('password', true)}
      <PasswordStrength password={account.password} />
      {field('repeatPassword', true)}
    </>
  );
};
