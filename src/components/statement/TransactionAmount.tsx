import {StyleSheet, View} from 'react-native';
import {amountOf, isWithdrawal} from '../../domain/statements/entries';
import type {StatementEntry} from '../../server/services/statements';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';

/** Draws nothing if the direction of the payment isn't known. */
export const DirectionIcon = ({entry, size = 12}: {entry: StatementEntry; size?: number}) =>
  entry.amount !== undefined && (
    <Icon
      icon={isWithdrawal(entry) ? Icons.outgoing : Icons.incoming}
      size={size}
      color={isWithdrawal(entry) ? Colors.failedTextColor : Colors.succeedTextColor}
    />
  );

const colorOf = ({amount}: StatementEntry) => {
  if (amount === undefined) return Colors.textDark2;
  return Number(amount) > 0 ? Colors.succeedTextColor : Colors.failedTextColor;
};

/** The amount of an entry. Arrow and colour show the direction. */
export const TransactionAmount = ({entry}: {entry: StatementEntry}) => (
  <View style={styles.line}>
    <DirectionIcon entry={entry} />
    <CustomText number fontWeight="bold" style={[styles.amount, {color: colorOf(entry)}]}>
      {amountOf(entry)}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  amount: {...Typography.text, flexShrink: 1},
});
