import {Keyboard} from 'react-native';
import type {FormField} from '../../core/Form';
import {Icons} from '../../theme/Icons';
import {CustomTextInput} from './CustomTextInput';

const LENGTH = 24;

/** Asks for anybody's IBAN. It gives the digits alone, without the country. */
export const IbanInput = ({onChangeText, ...field}: FormField & {placeholder: string}) => (
  <CustomTextInput
    {...field}
    type="iban"
    keyboardType="number-pad"
    maxLength={LENGTH}
    buttons={[{icon: Icons.iBan}]}
    onChangeText={digits => {
      onChangeText(digits);
      if (digits.length === LENGTH) Keyboard.dismiss();
    }}
  />
);
