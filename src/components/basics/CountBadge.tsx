import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomText} from './CustomText';

interface CountBadgeProps {
  count: number;
  size?: number;
  /**
   * The colour of the counted state, "#" and six hexadecimal digits. Set it where the number isn't about things to do.
   */
  stateColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** How many things wait for the customer, or are in a state; nothing when there are none. */
export const CountBadge = ({count, size = 20, stateColor, style}: CountBadgeProps) =>
  count > 0 ? (
    <View
      style={[
        styles.badge,
        {minWidth: size, height: size, borderRadius: size / 2},
        stateColor !== undefined && {backgroundColor: `${stateColor}44`},
        style,
      ]}
    >
      <CustomText
        resizable={false}
        numberOfLines={1}
        style={[styles.count, {lineHeight: size}, stateColor !== undefined && styles.quiet]}
      >
        {count}
      </CustomText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: Colors.iconBadgeBackground,
    pointerEvents: 'none',
  },
  count: {fontSize: 11, textAlign: 'center', color: Colors.white},
  quiet: {color: Colors.textDark},
});
