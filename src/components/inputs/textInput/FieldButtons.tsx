import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

export interface FieldButton {
  /** A glyph code of `Icons`. */
  icon?: string;
  iconSize?: number;
  /** In place of the icon: a plain mark that can't be pressed. */
  text?: string;
  /** Without it the icon is a plain mark. */
  onPress?: () => unknown;
  disabled?: boolean;
  /** What the icon does, for a screen reader. */
  accessibilityLabel?: string;
}

/** The buttons at the side of a text field. */
export const FieldButtons = ({buttons}: {buttons: readonly FieldButton[]}) => (
  <View style={styles.row}>
    {buttons.map(({icon, iconSize = 20, text, onPress, disabled, accessibilityLabel}, index) => {
      const mark = text ? (
        <CustomText resizable={false} numberOfLines={1} style={styles.text}>
          {text}
        </CustomText>
      ) : (
        <Icon icon={icon} size={iconSize} color={Colors.textDark} />
      );
      return onPress && !text ? (
        <Touchable
          key={index}
          accessibilityLabel={accessibilityLabel}
          activeOpacity={0.7}
          disabled={disabled}
          style={[styles.button, disabled && styles.disabled]}
          onPress={() => onPress()}
        >
          {mark}
        </Touchable>
      ) : (
        <View key={index} style={styles.button}>
          {mark}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  button: {width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.4},
  text: {fontSize: 13},
});
