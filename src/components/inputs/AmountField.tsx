import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Typography} from '../../theme/Typography';
import {ConvertIRRAmountToLetters} from '../../util/amountInWords';
import {getCurrencyName, removeCommasFromAmount} from '../../util/amounts';
import {Currencies} from '../../util/Currencies';
import {CustomText} from '../basics/CustomText';
import {CustomTextInput} from './CustomTextInput';
import type {CustomTextInputProps} from './textInput/props';

/** Longer amounts can't be written in words. */
const MOST_DIGITS = 15;
const LONG = 50;

const inWords = (amount: string, currency: string): string => {
  const digits = removeCommasFromAmount(amount);
  return currency === 'IRR' && digits.length <= MOST_DIGITS ? ConvertIRRAmountToLetters(digits) : '';
};

interface AmountFieldProps extends Pick<
  CustomTextInputProps,
  'onChangeText' | 'isComplete' | 'error' | 'displayError' | 'accessibilityLabel' | 'placeholder' | 'required'
> {
  value: string;
  currency: string;
  /** Allows no fraction, even if the currency has one. */
  isWhole?: boolean;
}

/**
 * An amount, and under it the same in words, so that no zero is overlooked. `payableAmount` reads what was typed, for
 * the bank.
 */
export const AmountField = ({
  currency,
  isWhole = false,
  placeholder = i18n('transfer.amount'),
  ...field
}: AmountFieldProps) => {
  const words = inWords(field.value, currency);
  // The keyboards of this manufacturer garble a text that changes during typing: it gets no separators, and keeps all
  // digits of a fraction.
  const isPlain = GlobalStore.get(KEYS.DEVICE_MAN) === 'HUAWEI';
  return (
    <>
      <CustomTextInput
        {...field}
        type="amount"
        value={isPlain ? field.value.replaceAll(',', '') : field.value}
        ungrouped={isPlain}
        keyboardType="numeric"
        maxLength={19}
        fractionDigit={isWhole ? 0 : isPlain ? Infinity : Currencies[currency]}
        hasFraction={!isWhole && Boolean(Currencies[currency])}
        placeholder={placeholder}
        postfix={getCurrencyName(currency)}
      />
      {currency === 'IRR' && (
        <View aria-live="polite" style={styles.line}>
          <CustomText
            fontWeight="bold"
            style={[styles.words, words.length > LONG ? Typography.caption : Typography.text]}
          >
            {words}
          </CustomText>
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  /** Its room is there before the words are, so that nothing moves during typing. */
  line: {minHeight: Typography.text.lineHeight},
  words: {textAlign: 'center'},
});
