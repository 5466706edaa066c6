/*
 * Draws a text field for a mobile number, with a button that opens the contacts; what the form
 * supplies is spread first, so the fixed settings here win over it.
 */
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';

/**
 * Apart from onContacts, which goes to the button, the props reach the text field as they are.
 */
interface ReceiverFieldProps extends FormField {
  required?: boolean;
  /** Opens the phone's contacts. */
  onContacts: () => void;
}

/** The mobile number of whoever takes the cash. */
export const ReceiverField = ({onContacts, ...field}: ReceiverFieldProps) => (
  <CustomTextInput
    {...field}
    placeholder={i18n('cardlessCash.receiverMobileNumber')}
    keyboardType="number-pad"
    maxLength={20}
    buttons={[
      {
        icon: Icons.addContacts,
        iconSize: 25,
        accessibilityLabel: i18n('topUp.getSimFromContact'),
        onPress: onContacts,
      },
    ]}
  />
);
