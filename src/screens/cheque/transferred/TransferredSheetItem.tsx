/*
 * Draws one transferred cheque as a card with its serial number, amount, bank and three dates. The
 * status is looked up once as a colour, and that colour then tints the card and decides whether
 * the due-date line carries a status icon. Everything is derived from the `sheet` prop, and
 * nothing is kept between renders.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {ListCard} from '../../../components/lists/ListCard';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {TransferredSheet} from '../../../server/services/transferredCheques';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {DayLine} from '../DayLine';

/** Somebody else's cheque, and how far its money is. */
export const TransferredSheetItem = ({sheet}: {sheet: TransferredSheet}) => {
  // The labels below, not these field names, say what a date is shown as: `sheetDate` stands under
  // 'cheque.issueDate' and `issueDate` under 'cheque.dueDate'.
  const {serialNumber, amount, currency, thirdPartyBank, sheetDate, issueDate, passDate, status} = sheet;
  /** Absent for a status that the app doesn't know. */
  const color = status && Colors.transferredSheetStatus[status];
  // Without a status or a colour for it, the spread in the second `DayLine` adds no props, so the
  // due date still shows, but without icon, role or spoken label.
  return (
    <ListCard color={color}>
      <View style={styles.line}>
        <Icon icon={Icons.cheque.chequeBook} size={15} color={Colors.textDark} />
        <CustomText number fontWeight="bold" style={styles.text}>
          {`${i18n('cheque.sheetSerialNumber')}: ${serialNumber}`}
        </CustomText>
      </View>
      <CustomText number style={styles.text}>
        {`${i18n('cheque.amount')}: ${formatAmountWithCurrency(amount, currency)}`}
      </CustomText>
      {thirdPartyBank !== undefined && (
        <CustomText style={styles.text}>{`${i18n('cheque.issueBank')}: ${thirdPartyBank}`}</CustomText>
      )}
      <DayLine label={i18n('cheque.issueDate')} date={sheetDate} />
      <DayLine
        {...(status &&
          color && {
            icon: Icons.transferredSheetStatus[status],
            color,
            role: 'img',
            accessibilityLabel: textOfCode('cheque.transferredSheetStatus', status),
          })}
        label={i18n('cheque.dueDate')}
        date={issueDate}
      />
      <DayLine label={i18n('cheque.transferDate')} date={passDate} />
    </ListCard>
  );
};

/**
 * `flexShrink` lets a long serial number wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
});
