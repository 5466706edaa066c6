import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {OTP} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {allSettled} from '../../util/allSettled';
import {removeProof} from './biometricUnlock';
import {readOwners, readProfiles, removeSecret, type OtpType} from './profiles';

/**
 * Removes all generators of one-time passwords, their secrets and the password that opens them. Rejects if something
 * is left.
 */
export const resetAllOtpConfigs = async (): Promise<void> => {
  const known = await readProfiles().catch(() => ({}));
  const types = new Set([...Object.values(OTP.TYPES), ...(Object.keys(known) as OtpType[])]);
  await allSettled([
    ...[...types].map(removeSecret),
    KeyStoreUtils.remove(KEY_STORE_ITEMS.OTP_LOGIN_PASSWORD),
    removeProof(),
    storage.multiRemove(Object.values(ASYNC_STORAGE_KEYS.OTP)),
  ]);
  // Not before: after a failure the password may still be there, and its keys need the length.
  GlobalStore.set({key: KEYS.OTP_PASSWORD_LEN, value: null});
};

/**
 * Call when another customer has logged in: removes all generators, unless all of them belong to this customer. They
 * may have just used one to log in.
 */
export const resetOtpConfigsOfOthers = async (customer: string | undefined): Promise<void> => {
  const owners = await readOwners().catch(() => []);
  const isOwn = owners.length > 0 && owners.every(owner => owner && owner === customer);
  if (!isOwn) await resetAllOtpConfigs();
};
