import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {DeviceList} from '../../util/DeviceList';
import {listOf, record, text, withDefault} from '../../util/readers';

/** The IBAN of a deposit, as the bank has told it. */
export interface DepositIban {
  ibanNumber: string;
  depositNumber: string;
}

/** One that the customer has saved, perhaps with a name. */
export interface SavedIbanInquiry extends DepositIban {
  ibanNickname: string;
}

/** Kept on this device alone. */
const list = new DeviceList(
  ASYNC_STORAGE_KEYS.FAVORITE_IBAN,
  listOf(
    record<SavedIbanInquiry>(
      {ibanNickname: withDefault(text, ''), ibanNumber: text, depositNumber: text},
      {},
    ),
  ),
);

export const loadSavedIbans = list.read;

export const isSavedIban = (saved: readonly DepositIban[], depositNumber: string): boolean =>
  saved.some(other => other.depositNumber === depositNumber);

/** Each deposit is saved once. */
export const saveIban = (inquiry: SavedIbanInquiry): Promise<SavedIbanInquiry[]> =>
  list.change(saved => (isSavedIban(saved, inquiry.depositNumber) ? saved : [...saved, inquiry]));

export const removeSavedIban = (depositNumber: string): Promise<SavedIbanInquiry[]> =>
  list.change(saved => saved.filter(other => other.depositNumber !== depositNumber));
