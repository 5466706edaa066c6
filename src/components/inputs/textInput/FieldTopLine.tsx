import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {FadingView} from '../../basics/FadingView';

interface FieldTopLineProps {
  label?: string;
  labelVisible: boolean;
  error?: string;
}

/** Above the box: what the field is, once a text hides its placeholder, and what is wrong with the text. */
export const FieldTopLine = ({label, labelVisible, error}: FieldTopLineProps) => (
  <View style={styles.line}>
    <FadingView visible={labelVisible} aria-hidden style={styles.label}>
      <CustomText resizable={false} numberOfLines={1} style={styles.labelText}>
        {label}
      </CustomText>
    </FadingView>
    {/* A phone reads changes aloud of a view, not of a text. */}
    <View aria-live="polite" style={styles.error}>
      <CustomText style={styles.errorText}>{error}</CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'flex-end', minHeight: 20, paddingHorizontal: 5},
  label: {flexShrink: 1, flexGrow: 1},
  labelText: {...Typography.caption, color: Colors.textDark},
  error: {flexShrink: 0, maxWidth: '75%', marginStart: 8},
  errorText: {...Typography.caption, color: Colors.failedTextColor},
});
