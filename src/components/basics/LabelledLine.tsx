import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {alignText} from '../../platform/textAlignment';
import {CustomText} from './CustomText';
import {Colors} from '../../theme/Colors';
import {standsBelow} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

/** A label and its value at the two ends of a line of a card; nothing without a value. */
export const LabelledLine = ({label, children}: {label: string; children: ReactNode}) =>
  children !== undefined &&
  children !== '' && (
    <View style={[styles.line, standsBelow(children) && styles.wrapping]}>
      <CustomText style={[styles.label, !standsBelow(children) && styles.beside]}>{label}</CustomText>
      <CustomText number fontWeight="bold" style={[styles.value, {textAlign: alignText('end')}]}>
        {children}
      </CustomText>
    </View>
  );

const styles = StyleSheet.create({
  line: {flexDirection: 'row', columnGap: Spacing.cards},
  wrapping: {flexWrap: 'wrap'},
  label: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
  /** Only the value gives way, unless the label is long, too. */
  beside: {flexShrink: 0, maxWidth: '50%'},
  value: {
    ...Typography.row,
    flexShrink: 1,
    maxWidth: '100%',
    marginStart: 'auto',
    color: Colors.textDark,
  },
});
