import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon, type IconProps} from '../../../components/basics/Icon';
import {ListCard} from '../../../components/lists/ListCard';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {TransferredSheet} from '../../../server/services/transferredCheques';
import type {ServerDate} from '../../../server/values';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {resolveDate} from '../../../util/dates';

interface DayLineProps extends Pick<IconProps, 'icon' | 'color' | 'role' | 'accessibilityLabel'> {
  label: string;
  date: ServerDate | undefined;
}

const DayLine = ({label, date, ...icon}: DayLineProps) => {
  const day = toLocaleDate(resolveDate(date), Formats.simpleDate3);
  return (
    day !== '' && (
      <View style={styles.line}>
        <Icon size={15} color={Colors.textDark2} {...icon} />
        <CustomText number style={styles.quiet}>{`${label}: ${day}`}</CustomText>
      </View>
    )
  );
};

/** Somebody else's cheque, and how far its money is. */
export const TransferredSheetItem = ({sheet}: {sheet: TransferredSheet}) => {
  const {serialNumber, amount, currency, thirdPartyBank, sheetDate, issueDate, passDate, status} = sheet;
  return (
    <ListCard color={Colors.transferredSheetStatus[status]}>
      <CustomText number fontWeight="bold" style={styles.text}>
        {`${i18n('cheque.sheetSerialNumber')}: ${serialNumber}`}
      </CustomText>
      <CustomText number style={styles.text}>
        {`${i18n('cheque.amount')}: ${formatAmountWithCurrency(amount, currency)}`}
      </CustomText>
      {thirdPartyBank !== undefined && (
        <CustomText style={styles.text}>{`${i18n('cheque.issueBank')}: ${thirdPartyBank}`}</CustomText>
      )}
      <DayLine icon={Icons.date} label={i18n('cheque.issueDate')} date={sheetDate} />
      <DayLine
        icon={Icons.transferredSheetStatus[status]}
        color={Colors.transferredSheetStatus[status]}
        role="img"
        accessibilityLabel={textOfCode('cheque.transferredSheetStatus', status)}
        label={i18n('cheque.dueDate')}
        date={issueDate}
      />
      <DayLine icon={Icons.date} label={i18n('cheque.transferDate')} date={passDate} />
    </ListCard>
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  text: {...Typography.row, color: Colors.textDark},
  quiet: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
});
