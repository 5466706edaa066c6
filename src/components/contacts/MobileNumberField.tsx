import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {AskContacts} from './contactsFor';

interface MobileNumberFieldProps extends FormField {
  placeholder: string;
  required?: boolean;
  maxLength: number;
  onContacts: AskContacts;
}

/** A field for a mobile number, with a button that opens the phone's contacts. */
export const MobileNumberField = ({onContacts, ...field}: MobileNumberFieldProps) => (
  <CustomTextInput
    {...field}
    keyboardType="number-pad"
    buttons={[
      {
        icon: Icons.addContacts,
        iconSize: 25,
        accessibilityLabel: i18n('topUp.getSimFromContact'),
        onPress: () => onContacts(field.onChangeText),
      },
    ]}
  />
);
