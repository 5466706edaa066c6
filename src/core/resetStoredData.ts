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
 * Removes the previous customer's data from the device. With `nextCustomer`, a customer number, the one-time passwords
 * that this customer has set up here stay; with `keepsFingerPrint` the login by fingerprint or face stays. Rejects if
 * something is left. Store nothing of the next customer before this has ended.
 */
export const resetStoredData = (nextCustomer?: string, keepsFingerPrint = false): Promise<void> => {
  // The login page shows these cards from memory.
  GlobalStore.set({key: KEYS.CARD_ITEMS, value: null});
  return allSettled([
    ...(keepsFingerPrint ? [] : [disableFingerPrint()]),
    resetOtpConfigsOfOthers(nextCustomer),
    storage.multiRemove(KEYS_OF_A_CUSTOMER),
  ]);
};
