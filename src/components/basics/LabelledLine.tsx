import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {alignText} from '../../platform/textAlignment';
import {CustomText} from './CustomText';
import {Colors} from '../../theme/Colors';
import {hasLargeText} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

/** A number, an IBAN or another single word: it isn't broken, but stands below its label if there is no room beside. */
const isOneWord = (value: ReactNode): boolean => typeof value === 'string' && !value.includes(' ');

/** A label and its value at the two ends of a line of a card; nothing without a value. */
export const LabelledLine = ({label, children}: {label: string; children: ReactNode}) =>
  children !== undefined &&
  children !== '' && (
    <View style={[styles.line, (hasLargeText || isOneWord(children)) && styles.wrapping]}>
      <CustomText style={styles.label}>{label}</CustomText>
      <CustomText number fontWeight="bold" style={[styles.value, {textAlign: alignText('end')}]}>
        {children}
      </CustomText>
    </View>
  );

const styles = StyleSheet.create({
  line: {flexDirection: 'row', columnGap: Spacing.cards},
  wrapping: {flexWrap: 'wrap'},
  label: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
  value: {
    ...Typography.row,
    flexShrink: 1,
    maxWidth: '100%',
    marginStart: 'auto',
    color: Colors.textDark,
  },
});
