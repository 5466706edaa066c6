import {StyleSheet, type ViewStyle} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {OnceSeen} from '../../../platform/reach';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

interface CloseButtonProps {
  icon?: string;
  size?: number;
  color?: string;
  style: ViewStyle;
  onPress: () => void;
}

/** Closes a sheet. The second of two taps that closed another one above it leaves it open. */
export const CloseButton = ({
  icon = Icons.generalMedium.close,
  size = Constants.topBarIconSize(),
  color,
  style,
  onPress,
}: CloseButtonProps) => (
  <OnceSeen leadsOn style={style}>
    <Touchable
      accessibilityLabel={AccessibilityLabels.MODAL_CLOSE_BUTTON}
      accessibilityHint={i18n('general.close')}
      style={styles.button}
      onPress={onPress}
    >
      <Icon icon={icon} size={size} color={color} />
    </Touchable>
  </OnceSeen>
);

const styles = StyleSheet.create({button: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'}});
