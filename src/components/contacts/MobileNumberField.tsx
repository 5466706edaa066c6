import {useState} from 'react';
import type {FormField} from '../../core/Form';
import {digitsToDial, isMobileNumber} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {AskContacts} from './contactsFor';

/** The most digits of a number anywhere, behind "00". */
const LONGEST = 17;

interface MobileNumberFieldProps extends FormField {
  placeholder: string;
  required?: boolean;
  maxLength?: number;
  selectTextOnFocus?: boolean;
  /** Adds a button that opens the phone's contacts. */
  onContacts?: AskContacts;
}

/** A field for a mobile number. The form has it as it is dialled; the field shows what was typed until it is left. */
export const MobileNumberField = ({onContacts, maxLength, ...field}: MobileNumberFieldProps) => {
  const [typed, setTyped] = useState(field.value);
  const shown = digitsToDial(typed) === field.value ? typed : field.value;
  const take = (text: string) => {
    setTyped(text);
    field.onChangeText(digitsToDial(text));
  };
  /** A copied number may have dashes or the country's code, which the field itself refuses. */
  const takePasted = (pasted: string): boolean => {
    const number = digitsToDial(pasted);
    if (isMobileNumber(number)) take(number);
    return isMobileNumber(number);
  };
  return (
    <CustomTextInput
      {...field}
      value={shown}
      onChangeText={take}
      tidy={digitsToDial}
      isComplete={isMobileNumber(shown)}
      keyboardType="number-pad"
      takePasted={takePasted}
      // A country's code makes a number longer, until that of this country is replaced.
      maxLength={shown.startsWith('00') ? LONGEST : maxLength}
      buttons={
        onContacts && [
          {
            icon: Icons.addContacts,
            iconSize: 25,
            accessibilityLabel: i18n('topUp.getSimFromContact'),
            onPress: () => onContacts(take),
          },
        ]
      }
    />
  );
};
