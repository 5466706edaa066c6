import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {FadingView} from '../../basics/FadingView';

interface FieldTopLineProps {
  label?: string;
  labelVisible: boolean;
  error?: string;
  /** If false, the field tells the error itself, as a part of its name. */
  errorIsHeard?: boolean;
}

/** Above the box: what the field is, once a text hides its placeholder, and what is wrong with the text. */
export const FieldTopLine = ({label, labelVisible, error, errorIsHeard = true}: FieldTopLineProps) => (
  <View style={styles.line}>
    <FadingView visible={labelVisible} aria-hidden style={[styles.label, !labelVisible && styles.makingRoom]}>
      <CustomText resizable={false} numberOfLines={1} style={styles.labelText}>
        {label}
      </CustomText>
    </FadingView>
    {/* A phone reads changes aloud of a view, not of a text. */}
    <View aria-live="polite" aria-hidden={!errorIsHeard} style={styles.error}>
      <CustomText style={styles.errorText}>{error}</CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  /** What doesn't fit beside the label stands below it. */
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: Spacing.cards,
    minHeight: 20,
    paddingHorizontal: Spacing.tight,
  },
  label: {maxWidth: '100%'},
  makingRoom: {position: 'absolute'},
  labelText: {...Typography.caption, color: Colors.textDark},
  error: {maxWidth: '100%', marginStart: 'auto'},
  errorText: {...Typography.caption, color: Colors.failedTextColor},
});
