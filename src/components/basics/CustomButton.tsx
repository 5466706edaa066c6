import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {CustomButtonStyles as looks} from './CustomButtonStyles';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

export interface CustomButtonProps {
  title?: string;
  /** Further presses do nothing until the promise that it returns has ended. */
  onPress?: () => unknown;
  disable?: boolean;
  /** The outlined look, whatever the other styles say. */
  secondary?: boolean;
  backgroundStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** A glyph code of `Icons`. */
  iconSource?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** The label's colour when absent. */
  iconColor?: string;
  iconSize?: number;
  /** The title when absent. */
  accessibilityLabel?: string;
}

/** The push button. Its look is put together from `CustomButtonStyles`. */
export const CustomButton = ({
  title = '',
  onPress,
  disable = false,
  secondary = false,
  backgroundStyles = looks.primary,
  textStyles = looks.textPrimary,
  iconSource,
  iconStyle,
  iconColor,
  iconSize = 16,
  accessibilityLabel,
}: CustomButtonProps) => {
  const labelStyle = StyleSheet.flatten<TextStyle>([
    looks.textBase,
    textStyles,
    disable && looks.disableText,
    secondary && looks.textSecondary,
  ]);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel || title}
      accessibilityHint={accessibilityLabel && accessibilityLabel !== title ? title : undefined}
      activeOpacity={0.6}
      disabled={disable}
      hitSlop={TOUCH_MARGIN}
      onPress={() => onPress?.()}
      style={[looks.base, backgroundStyles, disable && looks.disable, secondary && looks.secondary]}
    >
      {iconSource && (
        <View style={styles.icon}>
          <Icon icon={iconSource} size={iconSize} color={iconColor ?? labelStyle.color} style={iconStyle} />
        </View>
      )}
      <CustomText resizable={false} numberOfLines={2} style={[styles.label, labelStyle]}>
        {title}
      </CustomText>
    </Touchable>
  );
};

const TOUCH_MARGIN = {top: 3, bottom: 3};

const styles = StyleSheet.create({
  icon: {marginEnd: 5},
  label: {textAlign: 'center'},
});
