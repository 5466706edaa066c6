/*
 * Shows one amount field that, by two flags, is typed into, opens a sheet with the offered
 * amounts, or stays fixed at the highest amount. Typed and chosen amounts take the same path:
 * `select` keeps them in the state, which the field and the mark in the sheet are drawn from, and
 * reports them to the owner. An amount that is merely shown, because nothing may be chosen, isn't
 * reported.
 */
import {useState, type Ref} from 'react';
import {View} from 'react-native';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {GiftCardConfig} from '../../server/services/giftCards';
import type {Amount, MoneySum} from '../../server/values';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {formatAmountWithCurrency, getCurrencyName, separateNumberWithCommas} from '../../util/amounts';
import {Currencies} from '../../util/Currencies';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {CustomTextInputProps} from '../inputs/textInput/props';
import {OptionRow} from './OptionRow';

interface AmountPickerProps extends Pick<CustomTextInputProps, 'error' | 'displayError'> {
  ref?: Ref<CustomTextInput>;
  /** What was typed or chosen before. */
  firstAmount?: Amount;
  amountList: Pick<GiftCardConfig, 'allowedChargeAmounts' | 'maxChargeAmount'>;
  /**
   * Only its `amount` is read here, and only when nothing may be chosen; the currency comes from
   * `amountList`.
   */
  maxChargeAmount: MoneySum;
  /** If false, the amount is the highest one and can't be changed. */
  allowChargeLessThanMaxChargeAmount: boolean;
  /** Whether the customer may also type an amount. */
  allowCustomAmount: boolean;
  /** A typed amount comes as the field shows it, with its separators. */
  onSelectAmount: (amount: Amount) => void;
}

/** The amount of a gift card: typed, or chosen from those that the bank offers. */
export const AmountPicker = ({
  firstAmount = '',
  amountList: {
    allowedChargeAmounts,
    maxChargeAmount: {currency},
  },
  maxChargeAmount,
  allowChargeLessThanMaxChargeAmount: mayChoose,
  allowCustomAmount,
  onSelectAmount,
  ...field
}: AmountPickerProps) => {
  // `firstAmount` counts at the first render only: a later change of it doesn't reach the field.
  const [selectedAmount, setSelectedAmount] = useState(firstAmount);
  const title = i18n('giftCard.chooseAmount');
  const select = (amount: Amount) => {
    setSelectedAmount(amount);
    onSelectAmount(amount);
  };
  // The promise ends when the sheet calls `onClose`, whether or not an amount was chosen.
  const open = () =>
    new Promise<void>(onClose =>
      showModal({
        title,
        bottomSheet: true,
        innerViewPadding: 0,
        maxHeight: Constants.screenHeight * 0.7,
        innerView: sheet => (
          <View role="radiogroup" aria-label={title}>
            {allowedChargeAmounts.map(amount => (
              <OptionRow
                key={amount}
                text={formatAmountWithCurrency(amount, currency)}
                isChosen={amount === selectedAmount}
                onPress={() => {
                  // A second tap while the sheet is closing would replace the amount that was
                  // chosen first.
                  if (sheet.isClosing()) return;
                  select(amount);
                  sheet.close();
                }}
              />
            ))}
          </View>
        ),
        onClose,
      }),
    );
  // Both flags are needed for typing. With a choice but no typing, a press on the field opens the
  // sheet, provided that amounts are offered. Without a choice the field shows the highest amount,
  // and its button, if there is one, is disabled.
  const mayType = mayChoose && allowCustomAmount;
  return (
    <CustomTextInput
      {...field}
      type="amount"
      fractionDigit={Currencies[currency]}
      keyboardType="numeric"
      returnKeyType="done"
      required
      placeholder={title}
      postfix={getCurrencyName(currency)}
      editable={mayType}
      onPress={mayChoose && !mayType && allowedChargeAmounts.length > 0 ? open : undefined}
      value={separateNumberWithCommas(mayChoose ? selectedAmount : maxChargeAmount.amount)}
      onChangeText={select}
      buttons={
        allowedChargeAmounts.length > 0
          ? [{icon: Icons.addNew, onPress: open, disabled: !mayChoose, accessibilityLabel: title}]
          : undefined
      }
    />
  );
};
