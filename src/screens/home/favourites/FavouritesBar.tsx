/*
 * Draws the bar with the favourites: a loader or an error, an invitation when there are none, or a
 * draggable row padded with dashed placeholders. The page's scroll offset drives its animation: a
 * white ground and a shadow fade in, and the row shrinks to 85%. Drag handlers and item actions
 * pass straight on to DragSortableView, so the bar itself decides nothing about a drop.
 */
import type {ReactNode} from 'react';
import {Animated, Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {DragSortableView, type DragSortableViewProps} from '../../../components/lists/DragSortableView';
import {Touchable} from '../../../components/basics/Touchable';
import {keyOfEntry} from '../../../core/menus/menuTarget';
import {i18n} from '../../../i18n/i18n';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {Typography} from '../../../theme/Typography';
import {FavoriteMenuItem} from './FavoriteMenuItem';
import {MAX_FAVOURITES} from './favouriteList';
import {BAR_HEIGHT, CIRCLE_SIZE, FAVOURITE_WIDTH, NAME_HEIGHT, TOP_ROW_HEIGHT} from './sizes';

type Drag = DragSortableViewProps<FavoriteLayoutItem>;

interface FavouritesBarProps extends Pick<
  Drag,
  'onDragStart' | 'onDragging' | 'onDragEnd' | 'onDataChange' | 'itemActions'
> {
  favourites: FavoriteLayoutItem[];
  /** Shown while the favourites are loading or if that failed. */
  instead?: ReactNode;
  kartablUnreadCount: number;
  /**
   * Offset of the page that holds the bar; here it is only read.
   */
  scroll: Animated.Value;
  onItemPress: (item: FavoriteLayoutItem) => void;
  onHelpPress: () => void;
}

/**
 * Fills the height of the bar, and a press on it opens the help.
 */
const EmptyBar = ({onPress}: {onPress: () => void}) => (
  <Touchable style={styles.empty} onPress={onPress}>
    <Image source={Images.emptyLists.favoriteListEmpty} resizeMode="contain" style={styles.picture} />
    <CustomText fontWeight="bold" style={styles.hint}>
      {i18n('favorite.emptyFavoriteListText')}
    </CustomText>
  </Touchable>
);

/**
 * The slots have the size of real cells, so the dashed circles line up with the favourites beside
 * them.
 */
const Placeholders = ({count}: {count: number}) => (
  <View style={styles.placeholders}>
    {Array.from({length: count}, (_, index) => (
      <View key={index} style={styles.slot}>
        <View style={styles.placeholder} />
      </View>
    ))}
  </View>
);

/** Up to four entries that the customer has put first. They stay in sight as the page scrolls. */
export const FavouritesBar = (props: FavouritesBarProps) => {
  const {favourites, instead, kartablUnreadCount, scroll, onItemPress, onHelpPress, ...drag} = props;
  // Maps the offset to a style value: with a distance of 27.5 and the range [0, 1], an offset of
  // 11 gives 0.4. Clamping holds the end values when the page is pulled below 0 or scrolled
  // further.
  const along = (distance: number, outputRange: [number, number]) =>
    scroll.interpolate({inputRange: [0, distance], outputRange, extrapolate: 'clamp'});
  // `instead` wins over an empty list, so the invitation doesn't appear before the favourites are
  // known. The sortable view is just as wide as its cells: with three of four places filled it
  // takes three, and one placeholder gets the last.
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.ground, {opacity: along(27.5, [0, 1])}]} />
      <Animated.View style={[styles.ground, styles.shadow, {opacity: along(TOP_ROW_HEIGHT, [0, 1])}]} />
      {instead ? (
        <View style={styles.instead}>{instead}</View>
      ) : favourites.length === 0 ? (
        <EmptyBar onPress={onHelpPress} />
      ) : (
        <Animated.View style={[styles.row, {transform: [{scale: along(TOP_ROW_HEIGHT, [1, 0.85])}]}]}>
          <DragSortableView
            {...drag}
            dataSource={favourites}
            renderItem={item => <FavoriteMenuItem item={item} kartablUnreadCount={kartablUnreadCount} />}
            keyExtractor={keyOfEntry}
            childrenWidth={FAVOURITE_WIDTH}
            childrenHeight={BAR_HEIGHT}
            parentWidth={FAVOURITE_WIDTH * favourites.length}
            isDragFreely
            minOpacity={1}
            onClickItem={(_, item) => onItemPress(item)}
          />
          <Placeholders count={MAX_FAVOURITES - favourites.length} />
        </Animated.View>
      )}
    </View>
  );
};

/**
 * The placeholders lie lower through zIndex -1, so that a favourite dragged sideways passes over
 * them.
 */
const styles = StyleSheet.create({
  bar: {height: BAR_HEIGHT, justifyContent: 'flex-end'},
  ground: {...StyleSheet.absoluteFill, backgroundColor: Colors.white},
  shadow: {elevation: 5, boxShadow: '0 4px 10px rgba(0, 0, 0, 0.08)'},
  row: {flexDirection: 'row'},
  placeholders: {flexDirection: 'row', zIndex: -1},
  slot: {width: FAVOURITE_WIDTH, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'flex-end'},
  placeholder: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    // Level with the circles of the favourites, above their names.
    marginBottom: 10 + NAME_HEIGHT,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.divider,
    borderRadius: CIRCLE_SIZE / 2,
  },
  instead: {alignItems: 'center', justifyContent: 'center', height: BAR_HEIGHT},
  empty: {alignItems: 'center', justifyContent: 'center', height: BAR_HEIGHT},
  picture: {height: 50, width: 120},
  hint: {...Typography.caption, marginTop: 8, color: Colors.textDark2},
});
