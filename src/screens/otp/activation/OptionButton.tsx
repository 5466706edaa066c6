import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {listRow} from '../../../theme/listRow';
import {Typography} from '../../../theme/Typography';

interface OptionButtonProps {
  /** A glyph code of `Icons`. */
  icon: string;
  title: string;
  /** Set for a choice that another button confirms; absent if a press goes on at once. */
  isSelected?: boolean;
  onPress: () => unknown;
}

/** The picture at the start of each row. */
export const OptionIcon = ({icon}: Pick<OptionButtonProps, 'icon'>) => (
  <View style={styles.circle}>
    <Icon icon={icon} size={22} color={CustomerColors.primary} />
  </View>
);

/** One of a few ways to go on. */
export const OptionButton = ({icon, title, isSelected, onPress}: OptionButtonProps) => (
  <Touchable
    accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
    aria-checked={isSelected}
    style={[styles.row, isSelected && styles.selected]}
    onPress={onPress}
  >
    <OptionIcon icon={icon} />
    <CustomText fontWeight="bold" style={styles.title}>
      {title}
    </CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: listRow,
  selected: {backgroundColor: `${CustomerColors.primary}1a`},
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: `${CustomerColors.primary}1a`,
  },
  title: {...Typography.choice, flex: 1, color: Colors.textDark},
});
