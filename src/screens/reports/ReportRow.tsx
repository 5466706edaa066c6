/*
 * Draws an entry of a report as a card: the date and an optional logo at the top, then the
 * labelled lines, then the status. The reports prepare the texts, icons and colours, so nothing
 * here depends on the kind of entry. The status also colours the whole card, and this does not
 * wait for the status to have a text.
 */
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {DateAndTime} from '../../components/basics/DateAndTime';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {ListCard, type CardAction} from '../../components/lists/ListCard';
import type {ServerDate} from '../../server/values';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

/**
 * Labels serve as React keys of the lines, so they must differ within one row.
 */
interface ReportRowProps {
  /** Lines without a value aren't drawn. */
  lines: readonly (readonly [label: string, value: string | undefined])[];
  dateLabel: string;
  /**
   * May be an empty string, which the reports' readers name as the default for a date.
   */
  date: ServerDate;
  /** Logo of the bank that the first line names. */
  logo?: ImageSourcePropType;
  /** Not drawn without a text, which a status that the app doesn't know lacks. */
  status?: {icon: string | undefined; color: string | undefined; text: string};
  onPress?: () => unknown;
  /**
   * An entry may be false, so that a caller can write a condition and an action joined by && in
   * the list.
   */
  actions?: readonly (CardAction | false)[];
}

/** One entry of a report. */
export const ReportRow = ({lines, dateLabel, date, logo, status, onPress, actions}: ReportRowProps) => (
  <ListCard color={status?.color} onPress={onPress} actions={actions}>
    <View style={styles.head}>
      <View style={styles.date}>
        <CustomText style={styles.dateLabel}>{dateLabel}</CustomText>
        <DateAndTime date={date} iconSize={15} />
      </View>
      {logo !== undefined && <Image source={logo} style={styles.logo} />}
    </View>
    {lines
      .filter(([, value]) => value)
      .map(([label, value]) => (
        <LabelledLine key={label} label={label}>
          {value}
        </LabelledLine>
      ))}
    {status?.text && (
      <View style={styles.status}>
        {status.icon !== undefined && <Icon icon={status.icon} size={18} color={status.color} />}
        <CustomText style={styles.statusText}>{status.text}</CustomText>
      </View>
    )}
  </ListCard>
);

/**
 * The date takes all the width that the logo leaves, which keeps the logo at the far edge; its
 * label and value wrap when they don't fit on one line.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.tight},
  date: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.cards},
  dateLabel: {...Typography.row, color: Colors.textDark2},
  logo: {width: 20, height: 20, resizeMode: 'contain'},
  status: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginTop: Spacing.tight},
  statusText: {...Typography.row, flexShrink: 1, color: Colors.textDark},
});
