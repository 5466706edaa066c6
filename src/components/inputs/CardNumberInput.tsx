import {Keyboard} from 'react-native';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {CardScanner} from '../camera/CardScanner';
import {CustomTextInput} from './CustomTextInput';

const LENGTH = 16;

/** Asks for the number of anybody's card, typed or read by the camera. It gives the digits alone. */
export const CardNumberInput = ({onChangeText, ...field}: FormField & {placeholder: string}) => (
  <CustomTextInput
    {...field}
    type="card"
    keyboardType="numeric"
    maxLength={LENGTH}
    buttons={[
      {
        icon: Icons.scan,
        accessibilityLabel: i18n('paymentScreen.scanCard'),
        onPress: () => CardScanner.show({onCardScannerCompleted: onChangeText}),
      },
    ]}
    onChangeText={(_, digits = '') => {
      onChangeText(digits);
      if (digits.length === LENGTH) Keyboard.dismiss();
    }}
  />
);
