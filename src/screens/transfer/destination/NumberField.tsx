import {Keyboard} from 'react-native';
import {CardNumberInput} from '../../../components/inputs/CardNumberInput';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {DepositInput} from '../../../components/inputs/DepositInput';
import type {FormField} from '../../../core/Form';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';

interface NumberFieldProps extends FormField {
  kind: DestinationKind;
}

/** Where the number of a destination is typed, or a card's is scanned. It gives the digits alone; those of a deposit in their parts. */
export const NumberField = ({kind, onChangeText, ...field}: NumberFieldProps) => {
  if (kind === 'DEPOSIT')
    return (
      <DepositInput
        {...field}
        placeholder={i18n('transfer.destinationDeposit')}
        onChangeText={onChangeText}
      />
    );
  if (kind === 'CARD')
    return (
      <CardNumberInput
        {...field}
        placeholder={i18n('transfer.destinationCard')}
        onChangeText={onChangeText}
      />
    );
  return (
    <CustomTextInput
      {...field}
      type="iban"
      keyboardType="number-pad"
      maxLength={24}
      placeholder={i18n('transfer.destinationIban')}
      buttons={[{icon: Icons.iBan}]}
      onChangeText={digits => {
        onChangeText(digits);
        if (digits.length === 24) Keyboard.dismiss();
      }}
    />
  );
};
