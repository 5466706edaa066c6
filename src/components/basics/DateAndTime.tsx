/*
 * Turns a date into one or two pairs of an icon and a text. The date is resolved once, and each
 * part then formats that same moment in its own way. The parts stand in one line that wraps when
 * they don't fit side by side, and the whole line is a single element for a screen reader.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {ServerDate} from '../../server/values';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {isDayAlone, resolveDay} from '../../util/dates';
import {CustomText} from './CustomText';
import {Icon} from './Icon';

interface DateAndTimeProps {
  date?: ServerDate | Date;
  format?: string;
  iconSize?: number;
  iconColor?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * When something happened, in the customer's calendar: the day and the hour, each behind its icon; "-" when it isn't
 * known. If the bank has told only the day, it stands alone.
 */
export const DateAndTime = ({
  date,
  format = Formats.simpleDate2,
  iconSize = 20,
  iconColor = Colors.receipt.dateIcon,
  color = Colors.textDark,
  style,
}: DateAndTimeProps) => {
  const moment = resolveDay(date);
  // The icon also serves as the React key of its part, so two entries must not share one.
  const parts: [icon: string, format: string][] = [[Icons.date, format]];
  // `format` shapes only the day; the hour has a fixed format. A part whose formatted text is
  // empty shows "-".
  if (!isDayAlone(date)) parts.push([Icons.clock, Formats.simpleTime]);
  return (
    <View accessible style={[styles.line, style]}>
      {parts.map(([icon, part]) => (
        <View key={icon} style={styles.part}>
          <Icon icon={icon} size={iconSize} color={iconColor} />
          <CustomText number style={[styles.text, {color}]}>
            {toLocaleDate(moment, part) || '-'}
          </CustomText>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.edge, maxWidth: '100%'},
  part: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, maxWidth: '100%'},
  text: {...Typography.row, flexShrink: 1},
});
