import {StyleSheet, View} from 'react-native';
import {CustomText} from './CustomText';

interface BadgeProps {
  text: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  fontSize?: number;
  /** What doesn't fit into as many is cut. */
  lines?: number;
}

/** What kind of thing it is, or how it stands. */
export const Badge = ({text, color, fontSize = 12, lines = 1}: BadgeProps) => (
  <View style={[styles.badge, {backgroundColor: `${color}22`}]}>
    <CustomText resizable={false} numberOfLines={lines} style={[styles.text, {color, fontSize}]}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  badge: {flexShrink: 1, paddingHorizontal: 8, borderRadius: 10, pointerEvents: 'none'},
  text: {lineHeight: 20},
});
