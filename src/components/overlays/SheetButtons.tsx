import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {CustomButton, type CustomButtonProps} from '../basics/CustomButton';
import {CustomButtonStyles as looks} from '../basics/CustomButtonStyles';

interface SheetButtonsProps {
  /** Of the first button. */
  title?: string;
  onConfirm: () => unknown;
  other: Pick<CustomButtonProps, 'title' | 'iconSource' | 'onPress'>;
}

/** What ends a form in a sheet, and what else there is to do. */
export const SheetButtons = ({title = i18n('general.confirm'), onConfirm, other}: SheetButtonsProps) => (
  <View style={styles.row}>
    <CustomButton
      title={title}
      accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
      backgroundStyles={[looks.primary, styles.button]}
      onPress={onConfirm}
    />
    <CustomButton secondary {...other} backgroundStyles={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4, marginTop: 20},
  button: {flex: 1},
});
