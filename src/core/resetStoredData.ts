import {disableFingerPrint} from '../domain/biometrics/credentials';
import {hasProfiles} from '../domain/otp/profiles';
import {resetOtpConfigsOfOthers} from '../domain/otp/resetAllOtpConfigs';
import {i18n} from '../i18n/i18n';
import {storage} from '../store/storage';
import {CUSTOMER_STORAGE_KEYS} from '../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {allSettled} from '../util/allSettled';
import {showWarning} from './overlays/show';

/**
 * Removes the previous customer's data from the device. With `nextCustomer`, a customer number, the one-time passwords
 * that this customer has set up here stay; with `keepsFingerPrint` the login by fingerprint or face stays. Rejects if
 * something is left. Store nothing of the next customer before this has ended.
 */
export const resetStoredData = async (nextCustomer?: string, keepsFingerPrint = false): Promise<void> => {
  // The login page shows these cards from memory.
  GlobalStore.set({key: KEYS.CARD_ITEMS, value: null});
  const hadGenerator = await hasProfiles();
  await allSettled([
    ...(keepsFingerPrint ? [] : [disableFingerPrint()]),
    resetOtpConfigsOfOthers(nextCustomer),
    storage.multiRemove(Object.values(CUSTOMER_STORAGE_KEYS)),
  ]);
  if (hadGenerator && !(await hasProfiles())) showWarning('', i18n('otp.removed'), {timeout: 10_000});
};
