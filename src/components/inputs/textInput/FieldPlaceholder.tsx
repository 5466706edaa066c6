/*
 * Draws the hint of an empty input as a row over it: a star if the field is required, then a
 * single line of text. Touches go through to the input below, and screen readers skip the row.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {CustomText} from '../../basics/CustomText';

interface FieldPlaceholderProps {
  text?: string;
  /**
   * Colours the text alone; the star keeps its red.
   */
  color?: string;
  /** The customer has to fill the field. */
  required?: boolean;
  /** It stands where the first line will. */
  multiline?: boolean;
}

/** Lies over an empty input. */
export const FieldPlaceholder = ({
  text,
  color = Colors.textSemiDark,
  required,
  multiline,
}: FieldPlaceholderProps) => (
  <View style={[styles.row, multiline && styles.firstLine]} pointerEvents="none" aria-hidden>
    {required && (
      <CustomText resizable={false} style={styles.star}>
        *
      </CustomText>
    )}
    <CustomText resizable={false} numberOfLines={1} style={[styles.text, {color}]}>
      {text}
    </CustomText>
  </View>
);

/**
 * `firstLine` lets go of the bottom edge, so the centred row stands 43 high at the top, not in the
 * middle of a tall box.
 */
const styles = StyleSheet.create({
  row: {...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6},
  firstLine: {bottom: undefined, height: 43},
  star: {marginEnd: 5, fontSize: 13, color: '#FD6067', transform: [{translateY: 3}]},
  text: {flexShrink: 1, fontSize: 13},
});
