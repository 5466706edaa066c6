/*
 * Joins the favourites bar and the grid of other entries on one scrolling page and turns drags
 * into changes of the favourites. The Favourites model holds the saved list, and arrangeMenu
 * splits the menu by it into what the two parts show. Dropping a grid entry on the bar opens a
 * form before saving, dropping a favourite on the remove target asks first, and another change of
 * order in the bar is saved directly. Each direction has its own drop zone, whose state also shows
 * the target and stops the page from scrolling.
 */
import {useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {showAlert, showModal, showWarning} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {useNativeDriver} from '../../../platform/animation';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {useObservable} from '../../../store/Observable';
import {vibrate} from '../../../util/VibrationUtil';
import {AddFavouriteForm} from './AddFavouriteForm';
import {DropHere} from './DropHere';
import {isOnFavourites, isOnRemoveTarget} from './dropZones';
import {add, arrangeMenu, MAX_FAVOURITES, remove, reorder} from './favouriteList';
import {Favourites, type HomeMenu} from './Favourites';
import {FavouritesBar} from './FavouritesBar';
import {FavouritesHelp} from './FavouritesHelp';
import {NormalMenus} from './NormalMenus';
import {removalQuestion} from './removalQuestion';
import {RemoveTarget} from './RemoveTarget';
import {BAR_HEIGHT, GRID_MARGIN} from './sizes';
import {useDropZone} from './useDropZone';

interface ProMenuProps {
  menu: HomeMenu;
  /**
   * Comes from the caller; this page writes its scroll offset into it, and the bar animates by it.
   */
  scroll: Animated.Value;
  topRow: ReactNode;
  kartablUnreadCount: number;
  onItemPress: (item: MenuItem) => void;
}

const VIBRATION = 25;

/**
 * How long the menu waits for the favourites, in milliseconds: if it moved when they arrive, a finger would miss its
 * entry.
 */
const PATIENCE = 1000;

/**
 * True for the first PATIENCE milliseconds after mounting, then false for good.
 */
const useIsPatient = (): boolean => {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isPatient;
};

/** The home menu with the customer's favourites first: entries become favourites, and cease to be, by dragging. */
export const ProMenu = ({menu, scroll, topRow, kartablUnreadCount, onItemPress}: ProMenuProps) => {
  // The initialiser runs on the first render only, so one model lives as long as the menu is
  // mounted.
  const [model] = useState(() => new Favourites());
  const {list, busy, error} = useObservable(model);
  const isPatient = useIsPatient();
  const isMissing = error !== undefined;
  const {favourites, others} = useMemo(() => arrangeMenu(list, menu.items), [list, menu.items]);
  // A ref and not state: the drag handlers need the latest offset, but scrolling shouldn't render
  // the menu again.
  const scrolledBy = useRef(0);
  const addZone = useDropZone();
  const removeZone = useDropZone();

  // A layout effect, so that this request is sent before those of the screen.
  useLayoutEffect(() => void model.load(), [model]);
  // Tells the model of each new menu, so that it can drop favourites the bank no longer offers.
  useEffect(() => model.follow(menu), [model, menu]);
  useEffect(() => {
    const listener = scroll.addListener(({value}) => (scrolledBy.current = value));
    return () => scroll.removeListener(listener);
  }, [scroll]);

  const showHelp = () => showModal({innerView: () => <FavouritesHelp />});

  const nameNewFavourite = (entry: MenuItem) =>
    showModal({
      title: i18n('favorite.addToFavorite'),
      bottomSheet: true,
      innerView: sheet => (
        <AddFavouriteForm
          entry={entry}
          sheet={sheet}
          onConfirm={favourite => {
            sheet.close();
            // The menu's entries go along so that a favourite hidden from the customer can make
            // room in a full list.
            void model.save(add(favourite, menu.items), {busy: true});
          }}
        />
      ),
    });

  // Reached by a drop and by the item action alike. It counts the favourites in sight: with four
  // saved and one of them hidden that is three, so the form still opens.
  const addEntry = (entry: MenuItem) => {
    if (favourites.length >= MAX_FAVOURITES) {
      showWarning(i18n('favorite.maximumOverheadError'));
      return;
    }
    vibrate(VIBRATION);
    nameNewFavourite(entry);
  };

  const removeFavourite = (item: FavoriteLayoutItem) => {
    // The hit on the remove target is kept until the question is answered, and is forgotten before
    // either answer acts.
    const answer = (act: () => unknown) => () => {
      removeZone.forget();
      void act();
    };
    // Nothing is saved until the customer says yes. On no, restore() sets the same list as a new
    // array, which makes the bar put a dragged item back.
    showAlert(
      removalQuestion(item, {
        onYes: answer(() => model.save(remove(item), {busy: true})),
        onNo: answer(model.restore),
      }),
    );
  };

  const startDrag = (zone: typeof addZone) => {
    vibrate(VIBRATION);
    zone.begin();
  };

  // Within the first second the whole menu waits for the favourites. After that it shows with the
  // loader in the bar alone; an error shows it at once, with the message there.
  if (busy && isPatient && !isMissing)
    return (
      <>
        {topRow}
        <View style={styles.inTheMiddle}>
          <Loader loading />
        </View>
      </>
    );
  // Index 1 of the sticky headers is the bar, so exactly one child has to come before it, or
  // something else would stick. Scrolling is off during a drag, as the page would otherwise move
  // under the finger.
  return (
    <View style={styles.fill}>
      <Animated.ScrollView
        stickyHeaderIndices={[1]}
        scrollEnabled={others.length > 0 && !addZone.isActive && !removeZone.isActive}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scroll}}}], {useNativeDriver})}
      >
        {topRow}
        <View>
          <FavouritesBar
            favourites={favourites}
            instead={
              busy ? (
                <Loader loading />
              ) : (
                isMissing && <ErrorMessage error={error} onTrayAgainPress={model.load} />
              )
            }
            kartablUnreadCount={kartablUnreadCount}
            scroll={scroll}
            onItemPress={onItemPress}
            onHelpPress={showHelp}
            onDragStart={() => startDrag(removeZone)}
            onDragging={(_, x, y) => removeZone.move(isOnRemoveTarget(x, y))}
            onDragEnd={(_from, _to, dropped) => {
              // end() stands first, so that the zone is closed even when `dropped` is absent.
              if (removeZone.end() && dropped) removeFavourite(dropped);
            }}
            itemActions={item => [
              {label: i18n('favorite.removeFromFavorite'), run: () => removeFavourite(item)},
            ]}
            onDataChange={order => {
              // A favourite dropped on the remove target may have changed places on its way; that
              // order isn't saved, because the question decides what happens to it.
              if (!removeZone.wasHit()) void model.save(reorder(order), {busy: false});
            }}
          />
          <DropHere visible={addZone.isActive} isValid={addZone.isOver} />
        </View>
        <View
          // Without it, a phone takes each entry out and puts it back when the first is dragged.
          collapsable={false}
          style={[styles.others, addZone.isActive && styles.aboveFavourites]}
        >
          {others.length > 0 ? (
            <NormalMenus
              items={others}
              // An entry can be added only once the favourites are loaded.
              sortable={!busy && !isMissing}
              kartablUnreadCount={kartablUnreadCount}
              onItemPress={onItemPress}
              onDragStart={() => startDrag(addZone)}
              onDragging={(_, _x, y) => addZone.move(isOnFavourites(y, scrolledBy.current))}
              onDragEnd={(_from, _to, dropped) => {
                // Here too the zone is closed before `dropped` is looked at. A full bar is turned
                // down later, in addEntry.
                if (addZone.end() && dropped) addEntry(dropped);
              }}
              itemActions={entry => [{label: i18n('favorite.addToFavorite'), run: () => addEntry(entry)}]}
            />
          ) : (
            <ErrorMessage isEmpty onTrayAgainPress={model.load} style={styles.retry} />
          )}
        </View>
      </Animated.ScrollView>
      <RemoveTarget visible={removeZone.isActive} isOver={removeZone.isOver} />
    </View>
  );
};

/**
 * The grid rises above the sticky bar while one of its entries is dragged, or the entry could slip
 * behind the bar it is meant for.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  inTheMiddle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  others: {paddingVertical: GRID_MARGIN},
  aboveFavourites: {zIndex: 20},
  retry: {marginTop: 50, minHeight: BAR_HEIGHT},
});
