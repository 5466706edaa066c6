import {StyleSheet} from 'react-native';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

interface LinkButtonProps {
  icon: string;
  title: string;
  color?: string;
  onPress?: () => unknown;
}

/** A button beside what matters more, such as above a field: an icon and a text of any length. */
export const LinkButton = ({icon, title, color = CustomerColors.primary, onPress}: LinkButtonProps) => (
  <Touchable style={styles.button} onPress={() => onPress?.()}>
    <Icon icon={icon} size={18} color={color} />
    <CustomText style={[styles.title, {color}]}>{title}</CustomText>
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
  title: {...Typography.text, flexShrink: 1},
});
