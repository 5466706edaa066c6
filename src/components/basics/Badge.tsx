import {StyleSheet, View} from 'react-native';
import {readableShade} from '../../theme/readableShade';
import {CustomText} from './CustomText';

/** How much of the colour is on the ground, of 255. */
const TINT = 0x22;

interface BadgeProps {
  text: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  fontSize?: number;
  /** The text is cut after so many lines. */
  lines?: number;
}

/** A coloured label for the kind or the state of something. */
export const Badge = ({text, color, fontSize = 12, lines = 1}: BadgeProps) => (
  <View style={[styles.badge, {backgroundColor: color + TINT.toString(16)}]}>
    <CustomText
      resizable={false}
      numberOfLines={lines}
      style={[styles.text, {color: readableShade(color, TINT / 255), fontSize}]}
    >
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  badge: {flexShrink: 1, paddingHorizontal: 8, borderRadius: 10, pointerEvents: 'none'},
  text: {lineHeight: 20},
});
