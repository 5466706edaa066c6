import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {keyOfEntry, resolveMenuName} from '../../../core/menus/menuTarget';
import type {MenuItem} from '../../../server/services/configuration';
import {appThemeIsPro} from '../../../store/build';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Typography} from '../../../theme/Typography';
import {CountBadge} from '../../basics/CountBadge';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';
import {menuGlyph} from './menuGlyph';

interface MenuGridProps {
  items: readonly MenuItem[];
  onItemPress: (item: MenuItem) => void;
  /** How many approvals wait for the customer: their entry carries the number. */
  kartablUnreadCount?: number;
  /** The colour of icons and names on a dark background. */
  color?: string;
}

interface EntryProps extends Pick<MenuGridProps, 'onItemPress' | 'color'> {
  item: MenuItem;
  count: number;
}

/** The screens with a menu are drawn anew for every number that the bank sends them. */
const Entry = memo(({item, onItemPress, count, color}: EntryProps) => (
  <Touchable style={styles.cell} onPress={() => onItemPress(item)}>
    <View style={[styles.circle, appThemeIsPro() && !color && styles.filledCircle]}>
      <Icon
        icon={menuGlyph(item.icon)}
        size={appThemeIsPro() ? 30 : 40}
        color={color ?? CustomerColors.menuIconColor}
      />
      <CountBadge count={count} style={styles.badge} />
    </View>
    <CustomText
      numberOfLines={2}
      // Larger, long words would be broken.
      maxFontSizeMultiplier={1.2}
      style={[styles.name, color !== undefined && {color}]}
    >
      {resolveMenuName(item.title)}
    </CustomText>
  </Touchable>
));

/** The entries of a menu, three side by side. */
export const MenuGrid = ({items, onItemPress, kartablUnreadCount = 0, color}: MenuGridProps) => (
  <View style={styles.grid}>
    {items.map(item => (
      <Entry
        key={keyOfEntry(item)}
        item={item}
        onItemPress={onItemPress}
        count={item.name === 'KartablListScreen' ? kartablUnreadCount : 0}
        color={color}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8},
  cell: {width: '33.33%', alignItems: 'center', marginBottom: 20, paddingHorizontal: 4},
  circle: {width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center'},
  filledCircle: {backgroundColor: '#00000007'},
  badge: {position: 'absolute', top: 0, start: 0},
  name: {...Typography.row, marginTop: 5, textAlign: 'center', color: Colors.textDark},
});
