import {StyleSheet} from 'react-native';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface LinkButtonProps {
  icon: string;
  title: string;
  onPress?: () => unknown;
}

/** A button above a field: an icon and a text of any length. */
export const LinkButton = ({icon, title, onPress}: LinkButtonProps) => (
  <Touchable style={styles.button} onPress={() => onPress?.()}>
    <Icon icon={icon} size={18} color={CustomerColors.primary} />
    <CustomText style={styles.title}>{title}</CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minHeight: 44,
    gap: 8,
    paddingVertical: 5,
    paddingHorizontal: 12,
  },
  title: {...Typography.text, flexShrink: 1, color: CustomerColors.primary},
});
