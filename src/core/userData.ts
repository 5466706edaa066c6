/*
 * Empties the global store of what belongs to one customer, so that the next one to log in doesn't
 * find it.
 */
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {LOAN} from '../store/constants/payments';
import {GlobalStore, type GlobalStoreEntry} from '../store/GlobalStore';

/** Everything that belongs to the logged-in customer; configuration, language and build stay. */
const USER_KEYS = [
  KEYS.LOGIN_PARAMS,
  KEYS.CURRENT_LOGIN,
  KEYS.USER_CARDS,
  KEYS.DEPOSIT_LIST,
  LOAN.LOAN_OBJECTS,
  KEYS.LOAN_LIST,
  KEYS.CONTACTS,
  KEYS.CONTACTS_GROUP_BY_PERSON,
  KEYS.FAVORITE_SOURCE_CARDS,
  KEYS.PRIVATE_PERMISSIONS,
  KEYS.DRAWER_MENU_LIST,
  KEYS.HOME_MENU_LIST,
  KEYS.SORTED_CARDS,
  KEYS.SORTED_DEPOSITS,
  KEYS.SORTED_CARDS_TRANSFER,
  KEYS.SORTED_DEPOSITS_TRANSFER,
  KEYS.SORTED_IBANS_TRANSFER,
] as const;

export const clearUserDataFromGlobalStore = (): void => {
  // The account caches read null as an empty list that hasn't been loaded, so the next caller asks
  // the bank again. A new store key with customer data must be added to the list above, or it
  // outlives the logout.
  GlobalStore.multiSet(USER_KEYS.map(key => ({key, value: null}) as GlobalStoreEntry));
};
