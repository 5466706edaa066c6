import {keyOfEntry, resolveMenuName} from '../../../core/menus/menuTarget';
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

/** A widget has another name in each language, but always the same client. */
const keyOf = (item: MenuItem): string =>
  convertNumbersToEnglish(item.clientId ? [item.clientId, item.urlId].join(' ') : keyOfEntry(item));

/** Several processes may share a name. One that the bank has given another id is still known by its name. */
const findEntry = (favourite: FavoriteLayoutItem, menuItems: readonly MenuItem[]): MenuItem | undefined =>
  menuItems.find(item => keyOf(item) === keyOf(favourite)) ??
  menuItems.find(({clientId}) => clientId && clientId === favourite.clientId) ??
  menuItems.find(item => nameOf(item) === nameOf(favourite));

export const arrangeMenu = (list: List, menuItems: readonly MenuItem[]): ArrangedMenu => {
  const entries = new Map(list.map(favourite => [favourite, findEntry(favourite, menuItems)]));
  const taken = new Set(entries.values());
  const withTitle = (favourite: FavoriteLayoutItem): FavoriteLayoutItem => {
    const {name, title = ''} = entries.get(favourite) ?? favourite;
    // Its own name, in the language in which it was added: the customer hasn't chosen another.
    const isOwn = favourite.title === favourite.name;
    return isOwn || !resolveMenuName(favourite.title) ? {...favourite, name, title} : favourite;
  };
  return {
    favourites: list.filter(favourite => entries.get(favourite)).map(withTitle),
    unknown: list.filter(favourite => !entries.get(favourite)),
    others: menuItems.filter(item => !taken.has(item)),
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

export const remove =
  (item: FavoriteLayoutItem): Edit =>
  list =>
    list.filter(other => keyOf(other) !== keyOf(item));

/** Puts the favourites into the customer's order; those that weren't visible follow. */
export const reorder = (order: List): Edit => {
  const places = new Map(order.map((item, place) => [keyOf(item), place]));
  const placeOf = (item: FavoriteLayoutItem) => places.get(keyOf(item)) ?? order.length;
  return list => [...list].sort((one, other) => placeOf(one) - placeOf(other));
};

export const dropUnknown =
  (menuItems: readonly MenuItem[]): Edit =>
  list =>
    arrangeMenu(list, menuItems).favourites;
