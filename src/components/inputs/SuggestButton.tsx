/*
 * Draws a small button with an optional icon and a text whose colors show whether it is chosen. It
 * holds no state: `isChosen` comes from the owner, a press only calls `onPress`, and the look
 * changes once the owner passes the new value back.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface SuggestButtonProps {
  /** A glyph code of `Icons`. */
  icon?: string;
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/** A choice that is made by one press, and taken back by another. */
export const SuggestButton = ({icon, text, isChosen, onPress}: SuggestButtonProps) => {
  // Icon and text share this color, so both stay readable when `styles.chosen` changes the
  // background behind them.
  const color = isChosen ? Colors.white : Colors.textDark;
  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={isChosen}
      activeOpacity={1}
      style={styles.touchArea}
      onPress={onPress}
    >
      <View style={[styles.box, isChosen && styles.chosen]}>
        {icon && <Icon icon={icon} size={14} color={color} />}
        <CustomText style={[Typography.row, {color}]}>{text}</CustomText>
      </View>
    </Touchable>
  );
};

/**
 * `chosen` is listed after `box` in the style array, so its background wins. `touchArea` may be
 * taller than the visible box, and a press there counts too.
 */
const styles = StyleSheet.create({
  touchArea: {justifyContent: 'center', minHeight: Constants.touchHeight},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    minWidth: 85,
    minHeight: 35,
    paddingHorizontal: Spacing.cards,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.textLight,
  },
  chosen: {backgroundColor: CustomerColors.switchAndRadioButtonColor},
});
