/*
 * A bordered button with a refresh icon and a text, built on Touchable. One colour serves border,
 * icon and text, so a caller changes all three together. The default title is looked up at each
 * render, not once when the module loads.
 */
import {StyleSheet} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

interface TryAgainButtonProps {
  /**
   * Called without the press event. Its result is handed on to Touchable, so a handler that
   * returns the promise of its request blocks further presses until that has ended.
   */
  onPress: () => unknown;
  /** Default: "Try again". */
  title?: string;
  /** Set it on a dark background. */
  color?: string;
}

/** Beside or under the reason why something could not be loaded. */
export const TryAgainButton = ({
  onPress,
  title = i18n('general.tryAgain'),
  color = CustomerColors.primary,
}: TryAgainButtonProps) => (
  <Touchable onPress={() => onPress()} style={[styles.button, {borderColor: color}]}>
    <Icon icon={Icons.refresh} size={16} color={color} />
    <CustomText style={[styles.text, {color}]}>{title}</CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    minHeight: Constants.touchHeight,
    paddingHorizontal: Spacing.edge,
    borderWidth: 1,
    borderRadius: Constants.fieldRadius,
  },
  text: Typography.row,
});
