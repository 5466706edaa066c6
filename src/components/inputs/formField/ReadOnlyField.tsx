/*
 * Shows a label, a value and optional content beside it, above a dashed line. It takes everything
 * from its props, holds no state and offers no way to edit the value.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {DashView} from '../../basics/DashView';

interface ReadOnlyFieldProps {
  label?: string;
  /**
   * Null, undefined and an empty text are all shown as "-", while the text "0" is shown as it is.
   */
  value?: string | null;
  /** At the end of the line, such as a button that says more. */
  children?: ReactNode;
}

/** A field that the form has already answered. */
export const ReadOnlyField = ({label, value, children}: ReadOnlyFieldProps) => (
  <View style={styles.block}>
    <CustomText style={[styles.text, styles.label]}>{label}</CustomText>
    <View style={styles.row}>
      <CustomText number style={styles.text}>
        {value || '-'}
      </CustomText>
      {children}
    </View>
    <View style={styles.rule}>
      <DashView color={Colors.bpms.readOnlyValueDashed} margin={0} />
    </View>
  </View>
);

/**
 * `flexShrink` makes a long value give way to the children beside it. The color follows the
 * spread, so it wins over one in `Typography.row`.
 */
const styles = StyleSheet.create({
  block: {
    marginVertical: 5,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.grayBackGround,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  rule: {flexDirection: 'row'},
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  label: {color: Colors.textDark2},
});
