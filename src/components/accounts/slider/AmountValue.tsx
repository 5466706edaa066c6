/*
 * Draws an amount and its currency as two texts, the currency never larger than 11 even where the
 * line's own font is.
 */
import {StyleSheet} from 'react-native';
import {Constants} from '../../../theme/Constants';
import {getCurrencyName, separateNumberWithCommas} from '../../../util/amounts';
import {CustomText} from '../../basics/CustomText';
import {FaceValue, type OnSide} from './FaceRow';
import {lines} from './SliderStyles';

interface AmountValueProps extends OnSide {
  /**
   * Undefined shows a dash without a currency; 0 is an amount like others and keeps its currency.
   */
  amount?: number;
  currency: string;
  /**
   * Applies to the amount and the currency alike; without it, `FaceValue` uses its own default for
   * the amount.
   */
  color?: string;
}

/** The value of a row: a sign stays in front of its digits in both directions of writing. */
export const AmountValue = ({amount, currency, ...look}: AmountValueProps) =>
  amount === undefined ? (
    <FaceValue {...look}>-</FaceValue>
  ) : (
    <>
      <FaceValue {...look}>{Constants.LTR_CHAR + separateNumberWithCommas(amount)}</FaceValue>
      <CustomText
        resizable={false}
        fontWeight="bold"
        style={[styles.currency, {color: look.color, fontSize: Math.min(11, lines[look.side].fontSize)}]}
      >
        {getCurrencyName(currency)}
      </CustomText>
    </>
  );

const styles = StyleSheet.create({currency: {marginStart: 5}});
