/*
 * Draws a centred, pressable row of an icon and a text. It holds no state: after a press, the
 * caller has to pass another icon or text for the row to look different.
 */
import {StyleSheet} from 'react-native';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface KeepButtonProps {
  icon: string;
  iconColor?: string;
  text: string;
  /**
   * May return anything, a promise included; the result isn't used here.
   */
  onPress: () => unknown;
}

/** Keeps something of a receipt for the next time, such as its receiver, or gives it up again. */
export const KeepButton = ({icon, iconColor = CustomerColors.primary, text, onPress}: KeepButtonProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Icon icon={icon} size={20} color={iconColor} />
    <CustomText style={styles.text}>{text}</CustomText>
  </Touchable>
);

/**
 * A long text shrinks and wraps, and the row then grows beyond its minimum height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.tight,
    minHeight: Constants.touchHeight,
    paddingHorizontal: Spacing.edge,
  },
  text: {...Typography.row, flexShrink: 1},
});
