/*
 * Draws one transaction as a card with a share button. It keeps no state: the record comes in, and
 * a press on the button goes out through onShare. The kind of transaction is shown as the text for
 * its processing code.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {DateAndTime} from '../../../components/basics/DateAndTime';
import {LabelledLine} from '../../../components/basics/LabelledLine';
import {ListCard} from '../../../components/lists/ListCard';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditTransactionRecord} from '../../../server/services/creditBills';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';
import {formatAmountOf} from '../formatAmountOf';

interface TransactionItemProps {
  transaction: CreditTransactionRecord;
  /**
   * The result may be anything, a promise included, as the transaction list returns what its share
   * sheet gives back.
   */
  onShare: () => unknown;
}

/** One payment or repayment of a credit card. */
export const TransactionItem = ({transaction, onShare}: TransactionItemProps) => {
  const {processingCode, amount, currency, date, fee, referenceNumber, traceNumber} = transaction;
  // Missing values are treated in two ways: without a date the whole line is left out, while a
  // missing reference or trace number shows a dash. The fee is written in the currency of the
  // transaction, as the amount is.
  return (
    <ListCard actions={[{icon: Icons.share, title: i18n('share.share'), onPress: onShare}]}>
      <CustomText style={styles.text}>
        {textOfCode('creditDossier.processingCode', processingCode)}
      </CustomText>
      <CustomText number fontWeight="bold" style={styles.amount}>
        {formatAmountOf(amount, currency)}
      </CustomText>
      {date !== undefined && <DateAndTime date={date} format="W D A YYYY" iconSize={15} />}
      <LabelledLine label={i18n('creditDossier.fee')}>{formatAmountOf(fee, currency)}</LabelledLine>
      <LabelledLine label={i18n('creditDossier.referenceNumber')}>{referenceNumber ?? '-'}</LabelledLine>
      <LabelledLine label={i18n('creditDossier.traceNumber')}>{traceNumber ?? '-'}</LabelledLine>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  text: {...Typography.row, color: Colors.textDark2},
  amount: {...Typography.choice, color: Colors.textDark},
});
