import {storage} from '../../../../platform/storage';
import type {BillType} from '../../../../server/services/bills';
import {ASYNC_STORAGE_KEYS} from '../../../../store/constants/asyncStorageKeys';
import {inTurn} from '../../../../util/inTurn';
import {code, filled, listOf, record} from '../../../../util/readers';
import {decodeJsonString} from '../../../../util/texts';

/** A bill id that the customer has named, so that it needn't be typed again. */
export interface FavoriteBillItem {
  billId: string;
  title: string;
  type?: BillType;
}

const KEY = ASYNC_STORAGE_KEYS.FAVORITE_BILL_ITEMS;

const readFavorites = listOf(record<FavoriteBillItem>({billId: filled, title: filled}, {type: code()}));

const changes = inTurn();

/** Kept on this device alone. A stored text that can't be read counts as an empty list. */
export const loadFavoriteBills = async (): Promise<FavoriteBillItem[]> =>
  readFavorites(decodeJsonString(await storage.getItem(KEY))) ?? [];

const isSame =
  (billId: number | string) =>
  (favorite: FavoriteBillItem): boolean =>
    Number(favorite.billId) === Number(billId);

export const findFavoriteBill = (
  favorites: readonly FavoriteBillItem[],
  billId: number | string,
): FavoriteBillItem | undefined => favorites.find(isSame(billId));

/** Gives the list as it is from now on. */
const rewrite = (
  change: (favorites: FavoriteBillItem[]) => FavoriteBillItem[],
): Promise<FavoriteBillItem[]> =>
  changes(async () => {
    const favorites = change(await loadFavoriteBills());
    await storage.setItem(KEY, JSON.stringify(favorites));
    return favorites;
  });

/** A bill id that is in the list already isn't added again. */
export const addFavoriteBill = (favorite: FavoriteBillItem): Promise<FavoriteBillItem[]> =>
  rewrite(favorites => (findFavoriteBill(favorites, favorite.billId) ? favorites : [...favorites, favorite]));

export const removeFavoriteBill = (billId: string): Promise<FavoriteBillItem[]> =>
  rewrite(favorites => favorites.filter(favorite => !isSame(billId)(favorite)));
