/*
 * Draws one touchable row: an icon, a title with an optional description below it, and an arrow at
 * the end. The row is a single target for presses and hands `onPress` on as it is. The direction
 * of the arrow is asked for at each drawing: left where the layout runs from right to left,
 * otherwise right.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {listRow} from '../../theme/listRow';
import {Typography} from '../../theme/Typography';

interface MenuEntryProps {
  icon: string;
  title: string;
  /**
   * Only undefined leaves it out: an empty string still draws a text below the title.
   */
  description?: string;
  onPress: () => unknown;
}

/** A row that opens another screen. */
export const MenuEntry = ({icon, title, description, onPress}: MenuEntryProps) => (
  <Touchable style={styles.entry} onPress={onPress}>
    <Icon icon={icon} size={25} color={CustomerColors.menuIconColor} />
    <View style={styles.texts}>
      <CustomText fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
      {description !== undefined && <CustomText style={styles.description}>{description}</CustomText>}
    </View>
    <Icon icon={isRtl() ? Icons.left : Icons.right} size={16} color={Colors.textDark2} />
  </Touchable>
);

const styles = StyleSheet.create({
  entry: listRow,
  texts: {flex: 1},
  title: {...Typography.row, color: Colors.textDark},
  description: {...Typography.caption, color: Colors.textDark2},
});
