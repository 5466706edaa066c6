/*
 * Asks for the receiver's number in a required, digits-only field of at most 11 characters, with a
 * button for picking a contact instead.
 */
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import type {TakeNumber} from './receiverNumber';

interface ReceiverFieldProps extends FormField {
  onContacts: (take: TakeNumber) => void;
}

/** The mobile number of whoever gets the card: typed, or taken from the phone's contacts. */
export const ReceiverField = ({onContacts, ...field}: ReceiverFieldProps) => (
  <CustomTextInput
    {...field}
    required
    number
    keyboardType="number-pad"
    maxLength={11}
    placeholder={i18n('giftCard.givenMobileNumber')}
    buttons={[
      {
        icon: Icons.addContacts,
        iconSize: 25,
        accessibilityLabel: i18n('general.contactsList'),
        // The field's own change handler is handed over to receive the number, so a picked contact
        // enters the form the same way as typed digits.
        onPress: () => onContacts(field.onChangeText),
      },
    ]}
  />
);
