/*
 * Draws one pressable row with a branch icon, a name in bold and, if there is one, a smaller line
 * of facts; what a press does is up to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {listRow} from '../../theme/listRow';
import {Typography} from '../../theme/Typography';

interface BranchRowProps {
  /**
   * Shown as it is, even if empty: unlike `facts`, it has no check for ''.
   */
  name: string;
  /** The smaller line below the name; may be empty. */
  facts: string;
  onPress: () => unknown;
}

/** A branch to choose from a list. */
export const BranchRow = ({name, facts, onPress}: BranchRowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Icon icon={Icons.map.branch} size={24} color={CustomerColors.primary} />
    <View style={styles.texts}>
      <CustomText number fontWeight="bold" style={styles.name}>
        {name}
      </CustomText>
      {facts !== '' && (
        <CustomText number style={styles.facts}>
          {facts}
        </CustomText>
      )}
    </View>
  </Touchable>
);

/**
 * On the web a flex item doesn't shrink below its content by default. `minWidth: 0` lets a long
 * name wrap beside the icon instead of widening the row.
 */
const styles = StyleSheet.create({
  row: listRow,
  texts: {flex: 1, minWidth: 0},
  name: {...Typography.choice, color: Colors.textDark},
  facts: {...Typography.row, color: Colors.textDark2},
});
