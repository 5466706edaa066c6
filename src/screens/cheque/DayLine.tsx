/*
 * Turns a bank date into one line with an icon, a label and the formatted day. The date goes
 * through resolveBankDay and toLocaleDate, and an empty result makes the component return false,
 * for which React draws nothing. Icon props from the caller are spread last, so they replace the
 * defaults.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon, type IconProps} from '../../components/basics/Icon';
import type {ServerDate} from '../../server/values';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {resolveBankDay} from '../../util/dates';

interface DayLineProps extends Partial<Pick<IconProps, 'icon' | 'color' | 'role' | 'accessibilityLabel'>> {
  label: string;
  date: ServerDate | undefined;
}

/** A dated event in the life of a cheque; not shown if the bank has sent no date. */
export const DayLine = ({label, date, ...icon}: DayLineProps) => {
  const day = toLocaleDate(resolveBankDay(date), Formats.simpleDate3);
  return (
    day !== '' && (
      <View style={styles.line}>
        <Icon icon={Icons.date} size={15} color={Colors.textDark2} {...icon} />
        <CustomText number style={styles.day}>{`${label}: ${day}`}</CustomText>
      </View>
    )
  );
};

/**
 * Without flexShrink a long label would run past the edge, as React Native doesn't shrink the
 * children of a row by default.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  day: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
});
