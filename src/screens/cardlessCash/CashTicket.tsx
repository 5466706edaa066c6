/*
 * Shows the code and the trace number of an order in a dashed frame, with a hint that depends on
 * whether somebody else takes the cash. RequestFinalReceipt hands it to the receipt as the
 * highlight. cashReceipt limits the same two values to the picture and the text, so a change of
 * what stands here has to be matched there, or the screen would show a value twice or not at all.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {i18n} from '../../i18n/i18n';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {isForOther} from './receiver';

/** What is typed into the cash machine. */
export const CashTicket = ({order}: {order: CardlessCashInfo}) => (
  <View style={styles.ticket}>
    <View accessible style={styles.code}>
      <CustomText style={styles.label}>{i18n('cardlessCash.passCode')}</CustomText>
      <CustomText number fontWeight="bold" style={styles.digits}>
        {order.password}
      </CustomText>
    </View>
    <LabelledLine label={i18n('cardlessCash.traceNumber')}>{order.traceNumber}</LabelledLine>
    <CustomText style={styles.hint}>
      {i18n(isForOther(order) ? 'cardlessCash.readThePass' : 'cardlessCash.keepThePass')}
    </CustomText>
  </View>
);

/**
 * In the frame, marginBottom wins over margin, so it leaves no space of its own below.
 */
const styles = StyleSheet.create({
  ticket: {
    gap: Spacing.cards,
    margin: Spacing.edge,
    marginBottom: 0,
    padding: Spacing.edge,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.succeedTextColor,
    borderRadius: 10,
  },
  code: {alignItems: 'center'},
  label: {...Typography.row, color: Colors.textDark2},
  digits: {fontSize: 28, lineHeight: 44, letterSpacing: 4, color: Colors.textDark},
  hint: {...Typography.row, textAlign: 'center', color: Colors.textDark},
});
