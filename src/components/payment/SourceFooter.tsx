/*
 * Draws the two parts of the footer under a card or deposit: the amount and the continue button.
 * Neither handles presses; `SourceChoice` gives them to the slider together with the press
 * handler. As only amount and currency are passed on, the title is the one for paying, without a
 * commission.
 */
import {StyleSheet, View} from 'react-native';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Loader} from '../basics/Loader';
import {getMainButtonTitle} from './getMainButtonTitle';

/** Under each card and deposit: what would be paid from it, in up to two lines. Like every button it keeps its text size. */
export const SourceAmount = ({amount, currency}: Pick<PaymentOptions, 'amount' | 'currency'>) => (
  <CustomText fontWeight="bold" resizable={false} style={[styles.text, styles.amount]}>
    {getMainButtonTitle({amount, currency})}
  </CustomText>
);

/**
 * The loader takes the place of text and arrow while the bank is asked. The arrow follows the
 * reading direction: left where text runs from right to left.
 */
export const SourceButton = ({isWorking}: {isWorking: boolean}) => (
  <View style={styles.button}>
    {isWorking ? (
      <Loader loading color="light" width={60} height={44} />
    ) : (
      <>
        <CustomText resizable={false} style={styles.text}>
          {i18n('paymentScreen.continue')}
        </CustomText>
        <Icon
          icon={isRtl() ? Icons.generalMedium.left : Icons.generalMedium.right}
          size={16}
          color={Colors.white}
        />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  text: {...Typography.text, color: Colors.white},
  amount: {flexShrink: 1},
  button: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
});
