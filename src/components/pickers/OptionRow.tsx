import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface OptionRowProps {
  text: string;
  isChosen: boolean;
  /** A checkbox where several can be chosen. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
}

/** One of the fixed choices in a picker's sheet. */
export const OptionRow = ({text, isChosen, role = 'radio', onPress}: OptionRowProps) => (
  <Touchable
    accessibilityRole={role}
    aria-checked={isChosen}
    style={[styles.row, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <CustomText number style={styles.text}>
      {text}
    </CustomText>
    <View style={styles.mark}>
      {isChosen && <Icon icon={Icons.success} size={14} color={Colors.succeedTextColor} />}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    minHeight: 50,
    paddingVertical: Spacing.tight,
    paddingHorizontal: Spacing.edge,
    backgroundColor: Colors.white,
  },
  chosen: {backgroundColor: Colors.bpms.selectedRowBackground},
  /** Always there, so that a long text isn't broken anew when it is chosen. */
  mark: {width: 14},
  text: {...Typography.choice, flex: 1, color: Colors.textDark},
});
