/*
 * Draws one favourite: its coloured circle, its name below, and an unread count on the one entry
 * that has such a count. It only draws; FavouritesBar handles presses and drags through the
 * sortable view it puts the cell in.
 */
import {StyleSheet, View} from 'react-native';
import {CountBadge} from '../../../components/basics/CountBadge';
import {CustomText} from '../../../components/basics/CustomText';
import {resolveMenuName} from '../../../core/menus/menuTarget';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {Colors} from '../../../theme/Colors';
import {hasLargeText} from '../../../theme/forText';
import {Typography} from '../../../theme/Typography';
import {FavouriteCircle} from './FavouriteCircle';
import {BAR_HEIGHT, CIRCLE_SIZE, FAVOURITE_WIDTH, NAME_HEIGHT} from './sizes';

interface FavoriteMenuItemProps {
  item: FavoriteLayoutItem;
  /**
   * Given to every cell, but used just where the item's name is 'KartablListScreen'.
   */
  kartablUnreadCount: number;
}

/** A cell of the favourites bar. */
export const FavoriteMenuItem = ({item, kartablUnreadCount}: FavoriteMenuItemProps) => (
  <View style={styles.cell}>
    <FavouriteCircle icon={item.icon} color={item.color} size={CIRCLE_SIZE} />
    <CustomText
      fontWeight="bold"
      numberOfLines={hasLargeText ? 2 : 1}
      maxFontSizeMultiplier={1.3}
      style={styles.name}
    >
      {resolveMenuName(item.title)}
    </CustomText>
    {item.name === 'KartablListScreen' && (
      <CountBadge count={kartablUnreadCount} size={25} style={styles.badge} />
    )}
  </View>
);

/**
 * The cell is filled from the bottom and the name has a fixed height, so circles stay level
 * whether a name takes one line or two. The placeholders of FavouritesBar count on the same margin
 * of 10 plus NAME_HEIGHT.
 */
const styles = StyleSheet.create({
  cell: {width: FAVOURITE_WIDTH, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'flex-end'},
  name: {
    ...Typography.row,
    width: '95%',
    height: NAME_HEIGHT,
    marginTop: 10,
    textAlign: 'center',
    color: Colors.textDark,
  },
  badge: {position: 'absolute', top: 10, start: 15},
});
