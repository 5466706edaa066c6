import {Keyboard} from 'react-native';
import {CardScanner} from '../../../components/camera/CardScanner';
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
  const take = (digits: string, length: number) => {
    onChangeText(digits);
    if (digits.length === length) Keyboard.dismiss();
  };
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
      <CustomTextInput
        {...field}
        type="card"
        keyboardType="numeric"
        maxLength={16}
        placeholder={i18n('transfer.destinationCard')}
        buttons={[
          {
            icon: Icons.scan,
            accessibilityLabel: i18n('paymentScreen.scanCard'),
            onPress: () => CardScanner.show({onCardScannerCompleted: onChangeText}),
          },
        ]}
        onChangeText={(_, digits = '') => take(digits, 16)}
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
      onChangeText={digits => take(digits, 24)}
    />
  );
};
