import {storage} from '../../platform/storage';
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
 * Forgets every generator of one-time passwords, its secret and the PIN that opens them. Ends when all is removed,
 * and fails when something is left.
 */
export const resetAllOtpConfigs = async (): Promise<void> => {
  GlobalStore.set({key: KEYS.OTP_PASSWORD_LEN, value: null});
  const known = await readProfiles().catch(() => ({}));
  const types = new Set([...Object.values(OTP.TYPES), ...(Object.keys(known) as OtpType[])]);
  await allSettled([
    ...[...types].map(removeSecret),
    KeyStoreUtils.remove(KEY_STORE_ITEMS.OTP_LOGIN_PASSWORD),
    removeProof(),
    storage.multiRemove(Object.values(ASYNC_STORAGE_KEYS.OTP)),
  ]);
};

/** The phone has another customer. When all of it is theirs, it may be what they have just logged in with: it stays. */
export const resetOtpConfigsOfOthers = async (customer: string | undefined): Promise<void> => {
  const owners = await readOwners().catch(() => []);
  const isOwn = owners.length > 0 && owners.every(owner => owner && owner === customer);
  if (!isOwn) await resetAllOtpConfigs();
};
