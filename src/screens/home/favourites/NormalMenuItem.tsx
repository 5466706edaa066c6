/*
 * Draws one entry of the grid: a plain circle with its glyph, its name below, and an unread count
 * on a single entry. Presses and drags belong to NormalMenus, which puts the cell in its sortable
 * grid.
 */
import {StyleSheet, View} from 'react-native';
import {CountBadge} from '../../../components/basics/CountBadge';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {menuGlyph} from '../../../components/frame/menu/menuGlyph';
import {resolveMenuName} from '../../../core/menus/menuTarget';
import type {MenuItem} from '../../../server/services/configuration';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Typography} from '../../../theme/Typography';
import {isSmallScreen} from '../../../util/ResponsiveUtils';
import {ENTRY_HEIGHT, ENTRY_WIDTH, LARGEST_ENTRY_NAME} from './sizes';

interface NormalMenuItemProps {
  item: MenuItem;
  /**
   * Shown on the entry named 'KartablListScreen'; the others ignore it.
   */
  kartablUnreadCount: number;
}

/** An entry that isn't a favourite yet. */
export const NormalMenuItem = ({item, kartablUnreadCount}: NormalMenuItemProps) => {
  // The circle is smaller on a small screen, but the glyph stays 30 in both.
  const size = isSmallScreen() ? 50 : 64;
  return (
    <View style={styles.cell}>
      <View style={[styles.circle, {width: size, height: size, borderRadius: size / 2}]}>
        <Icon icon={menuGlyph(item.icon)} size={30} color={CustomerColors.menuIconColor} />
        {item.name === 'KartablListScreen' && <CountBadge count={kartablUnreadCount} style={styles.badge} />}
      </View>
      <CustomText numberOfLines={2} maxFontSizeMultiplier={LARGEST_ENTRY_NAME} style={styles.name}>
        {resolveMenuName(item.title)}
      </CustomText>
    </View>
  );
};

/**
 * The cell has the measures that NormalMenus gives to its grid, so both must keep using the same
 * constants. It is filled from the top, which keeps the circles level when one name needs a second
 * line.
 */
const styles = StyleSheet.create({
  cell: {width: ENTRY_WIDTH, height: ENTRY_HEIGHT, alignItems: 'center'},
  circle: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.light},
  badge: {position: 'absolute', top: 0, start: 0},
  name: {
    ...Typography.text,
    width: '95%',
    marginTop: 10,
    textAlign: 'center',
    color: Colors.textDark,
  },
});
