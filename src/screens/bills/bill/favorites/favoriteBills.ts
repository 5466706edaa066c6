import type {BillType} from '../../../../server/services/bills';
import {ASYNC_STORAGE_KEYS} from '../../../../store/constants/asyncStorageKeys';
import {DeviceList} from '../../../../util/DeviceList';
import {code, listOf, record, text, textOrEmpty} from '../../../../util/readers';

/** A bill id that the customer has named, so that it needn't be typed again. */
export interface FavoriteBillItem {
  billId: string;
  title: string;
  type?: BillType;
}

/** Kept on this device alone. */
const list = new DeviceList(
  ASYNC_STORAGE_KEYS.FAVORITE_BILL_ITEMS,
  // A title may be a blank.
  listOf(record<FavoriteBillItem>({billId: text, title: textOrEmpty}, {type: code()})),
);

export const loadFavoriteBills = list.read;

const isSame =
  (billId: number | string) =>
  (favorite: FavoriteBillItem): boolean =>
    Number(favorite.billId) === Number(billId);

export const findFavoriteBill = (
  favorites: readonly FavoriteBillItem[],
  billId: number | string,
): FavoriteBillItem | undefined => favorites.find(isSame(billId));

/** A bill id that is in the list already isn't added again. */
export const addFavoriteBill = (favorite: FavoriteBillItem): Promise<FavoriteBillItem[]> =>
  list.change(favorites =>
    findFavoriteBill(favorites, favorite.billId) ? favorites : [...favorites, favorite],
  );

export const removeFavoriteBill = (billId: string): Promise<FavoriteBillItem[]> =>
  list.change(favorites => favorites.filter(favorite => !isSame(billId)(favorite)));
