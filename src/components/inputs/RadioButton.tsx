/*
 * Draws one option of a choice as a pressable row with a circle and a title. It keeps no state: a
 * press only calls the handler, and the circle changes when the parent passes another `selected`.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {CustomText} from '../basics/CustomText';
import {Touchable} from '../basics/Touchable';

interface RadioButtonProps {
  title: string;
  selected?: boolean;
  onOptionPress?: () => void;
  /**
   * Fills the circle of a selected option; an unselected one has a grey border instead.
   */
  selectedColor?: string;
}

export const RadioButton = ({
  title,
  selected = false,
  onOptionPress,
  selectedColor = CustomerColors.switchAndRadioButtonColor,
}: RadioButtonProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={selected}
    activeOpacity={1}
    style={styles.row}
    onPress={() => onOptionPress?.()}
  >
    <View style={[styles.circle, selected ? {backgroundColor: selectedColor} : styles.empty]} />
    <CustomText style={styles.title}>{title}</CustomText>
  </Touchable>
);

/**
 * The radius of 7.5 is half the side of 15, which makes the square a circle.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 44, marginEnd: 15},
  circle: {width: 15, height: 15, marginEnd: 5, borderRadius: 7.5},
  empty: {borderWidth: 1, borderColor: Colors.buttonGrayBorder},
  title: {flexShrink: 1, fontSize: 12},
});
