import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {convertNumbersToEnglish} from '../../../util/digits';

export const MAX_FAVOURITES = 4;

type List = readonly FavoriteLayoutItem[];

interface ArrangedMenu {
  /** The favourites whose entries the menu has. */
  favourites: FavoriteLayoutItem[];
  /** The favourites without an entry. */
  unknown: FavoriteLayoutItem[];
  /** The entries that aren't favourites. */
  others: MenuItem[];
}

/** A widget's name may have Persian digits. The bank keeps them as ASCII ones, in which all requests are sent. */
const nameOf = ({name}: MenuItem): string => convertNumbersToEnglish(name);

const isNamedIn = (items: readonly MenuItem[]) => {
  const names = new Set(items.map(nameOf));
  return (item: MenuItem) => names.has(nameOf(item));
};

export const arrangeMenu = (list: List, menuItems: readonly MenuItem[]): ArrangedMenu => {
  const isInMenu = isNamedIn(menuItems);
  const isFavourite = isNamedIn(list);
  return {
    favourites: list.filter(isInMenu),
    unknown: list.filter(item => !isInMenu(item)),
    others: menuItems.filter(item => !isFavourite(item)),
  };
};

/** A change to the favourites. It is applied when earlier changes are saved, to the list as it is then. */
export type Edit = (list: List) => FavoriteLayoutItem[];

/** Adds a favourite after the visible ones. If there are too many, one that the menu doesn't have is dropped. */
export const add =
  (item: FavoriteLayoutItem, menuItems: readonly MenuItem[]): Edit =>
  list => {
    const {favourites, unknown} = arrangeMenu(remove(item)(list), menuItems);
    return [...favourites, item, ...unknown].slice(0, MAX_FAVOURITES);
  };

export const remove = (item: FavoriteLayoutItem): Edit => {
  const isGone = isNamedIn([item]);
  return list => list.filter(other => !isGone(other));
};

/** Puts the favourites into the customer's order; those that weren't visible follow. */
export const reorder = (order: List): Edit => {
  const places = new Map(order.map((item, place) => [nameOf(item), place]));
  const placeOf = (item: FavoriteLayoutItem) => places.get(nameOf(item)) ?? order.length;
  return list => [...list].sort((one, other) => placeOf(one) - placeOf(other));
};

export const dropUnknown =
  (menuItems: readonly MenuItem[]): Edit =>
  list =>
    arrangeMenu(list, menuItems).favourites;
