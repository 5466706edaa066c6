import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomText} from './CustomText';

interface CountBadgeProps {
  count: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** How many things wait for the customer; nothing when there are none. */
export const CountBadge = ({count, size = 20, style}: CountBadgeProps) =>
  count > 0 ? (
    <View style={[styles.badge, {minWidth: size, height: size, borderRadius: size / 2}, style]}>
      <CustomText resizable={false} numberOfLines={1} style={[styles.count, {lineHeight: size}]}>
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
});
