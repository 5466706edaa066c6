/*
 * Lays out one or two buttons in a row. A given title is also what a screen reader hears; without
 * it, the visible text and the spoken label come from different sources.
 */
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../../components/basics/CustomButton';
import {CustomButtonStyles} from '../../../components/basics/CustomButtonStyles';
import {i18n} from '../../../i18n/i18n';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';

interface ActionsProps {
  /** A plain "confirm" when absent. */
  title?: string;
  onPress: () => unknown;
  /**
   * Its presence alone decides whether the second button is drawn.
   */
  onCancel?: () => unknown;
}

/** What leads on, and beside it the way out where there is one. */
export const Actions = ({title, onPress, onCancel}: ActionsProps) => (
  <View style={styles.row}>
    <View style={styles.share}>
      <CustomButton
        title={title ?? i18n('general.confirm')}
        accessibilityLabel={title ?? AccessibilityLabels.CONFIRM_BUTTON}
        backgroundStyles={[CustomButtonStyles.primary, CustomButtonStyles.fullWidth]}
        onPress={onPress}
      />
    </View>
    {onCancel && (
      <View style={styles.share}>
        <CustomButton
          secondary
          title={i18n('login.cancel')}
          backgroundStyles={CustomButtonStyles.fullWidth}
          onPress={onCancel}
        />
      </View>
    )}
  </View>
);

/**
 * Equal shares: in a row 312 wide two buttons get 150 each, and a single one takes all 312.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 12}, share: {flex: 1}});
