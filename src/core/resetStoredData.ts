import {disableFingerPrint} from '../domain/biometrics/credentials';
import {resetOtpConfigsOfOthers} from '../domain/otp/resetAllOtpConfigs';
import {storage} from '../platform/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {allSettled} from '../util/allSettled';

const KEYS_OF_A_CUSTOMER = [
  STORED.CARD_ITEMS,
  STORED.EMAIL_AND_PHONE,
  STORED.FAVORITE_BILL_ITEMS,
  STORED.FAVORITE_IBAN,
  STORED.REMOVED_FAVORITE_SOURCE_CARDS,
  STORED.SORTED_CARDS,
  STORED.SORTED_DEPOSITS,
  STORED.SORTED_CARDS_TRANSFER,
  STORED.SORTED_DEPOSITS_TRANSFER,
  STORED.SORTED_IBANS_TRANSFER,
];

/**
 * Forgets what the device holds of the customer before. The number of the next one saves the generator that they have
 * set up here already. It ends when everything is removed and fails when something is left, so nothing of the next
 * customer may be stored until then. Whoever has just logged in by fingerprint or face can do so again.
 */
export const resetStoredData = (nextCustomer?: string, keepsFingerPrint = false): Promise<void> => {
  // The login page, where these cards are shown, would take them from here.
  GlobalStore.set({key: KEYS.CARD_ITEMS, value: null});
  return allSettled([
    ...(keepsFingerPrint ? [] : [disableFingerPrint()]),
    resetOtpConfigsOfOthers(nextCustomer),
    storage.multiRemove(KEYS_OF_A_CUSTOMER),
  ]);
};
