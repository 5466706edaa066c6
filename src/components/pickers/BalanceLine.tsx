/*
 * Draws one line with a balance and its currency; the amount has the colour of success, or that of
 * failure when it is below zero.
 */
import {StyleSheet} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Typography} from '../../theme/Typography';
import {getCurrencyName, separateNumberWithCommas} from '../../util/amounts';
import {isEmpty} from '../../util/texts';
import {CustomText} from '../basics/CustomText';

interface BalanceLineProps {
  balance?: number | '';
  balanceCurrency?: string;
}

export const BalanceLine = ({balance, balanceCurrency}: BalanceLineProps) => {
  // Without a balance there is a dash and no currency. The sign needs no check of its own:
  // `Number('')` is 0 and `Number(undefined)` is NaN, and neither is below 0.
  const isKnown = !isEmpty(balance);
  return (
    <CustomText style={styles.text}>
      {`${i18n('accountInfoScreen.balance')}: `}
      <CustomText fontWeight="bold" style={[styles.text, styles.amount, Number(balance) < 0 && styles.debt]}>
        {isKnown ? Constants.LTR_CHAR + separateNumberWithCommas(balance) : '-'}
      </CustomText>
      {isKnown && ` ${getCurrencyName(balanceCurrency)}`}
    </CustomText>
  );
};

/**
 * `debt` stands after `amount` in the list of styles, so its colour wins.
 */
const styles = StyleSheet.create({
  text: {...Typography.row, color: Colors.textDark2},
  amount: {color: Colors.succeedTextColor},
  debt: {color: Colors.failedTextColor},
});
