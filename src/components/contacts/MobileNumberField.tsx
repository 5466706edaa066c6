import type {FormField} from '../../core/Form';
import {digitsToDial, isMobileNumber} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {convertNumbersToEnglish} from '../../util/digits';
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

/** A field for a mobile number. */
export const MobileNumberField = ({onContacts, maxLength, ...field}: MobileNumberFieldProps) => {
  /** A copied number may have dashes or the country's code, which the field itself refuses. */
  const takePasted = (pasted: string): boolean => {
    const number = digitsToDial(pasted);
    if (convertNumbersToEnglish(pasted) === number || !isMobileNumber(number)) return false;
    field.onChangeText(number);
    return true;
  };
  return (
    <CustomTextInput
      {...field}
      isComplete={isMobileNumber(digitsToDial(field.value))}
      keyboardType="number-pad"
      takePasted={takePasted}
      // A country's code makes a number longer, until that of this country is replaced.
      maxLength={field.value.startsWith('00') ? LONGEST : maxLength}
      buttons={
        onContacts && [
          {
            icon: Icons.addContacts,
            iconSize: 25,
            accessibilityLabel: i18n('topUp.getSimFromContact'),
            onPress: () => onContacts(field.onChangeText),
          },
        ]
      }
    />
  );
};
