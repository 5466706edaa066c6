import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {hasProfiles} from './profiles';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** The digits of the password that opens the generator. */
    otpPasswordLen: number;
  }
}

/**
 * The password that opens the generator; none before the customer has chosen one. It fails when there must be one and
 * it can't be read: nobody may choose a new one then, and see the codes of before.
 */
export const readPassword = async (): Promise<string | undefined> => {
  const password = await KeyStoreUtils.get(KEY_STORE_ITEMS.OTP_LOGIN_PASSWORD).catch(() => undefined);
  if (password) return password;
  if (await hasProfiles()) throw new Error('The password of the generator is missing.');
  return undefined;
};

export const setPassword = (password: string): Promise<void> =>
  KeyStoreUtils.set(KEY_STORE_ITEMS.OTP_LOGIN_PASSWORD, password);

export const getPasswordLen = (): number | undefined => GlobalStore.get(KEYS.OTP_PASSWORD_LEN) ?? undefined;

export const setPasswordLenInGlobalStore = (value: number): void => {
  GlobalStore.set({key: KEYS.OTP_PASSWORD_LEN, value});
};

/** For the next starts too. */
export const savePasswordLenInStorage = async (length: number): Promise<void> => {
  setPasswordLenInGlobalStore(length);
  await storage.setItem(ASYNC_STORAGE_KEYS.OTP.PASSWORD_LEN, JSON.stringify(length));
};

/** As many digits as were agreed, and nothing else: the pad that asks for it has no other keys. */
export const isPossiblePassword = (text: string, length: number): boolean =>
  text.length === length && /^[0-9]+$/.test(text);
