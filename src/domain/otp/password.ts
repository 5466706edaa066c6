import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {hasProfiles} from './profiles';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** The length of the password that opens the generator. */
    otpPasswordLen: number;
  }
}

/**
 * The password that opens the generator; undefined if the customer hasn't chosen one yet. Rejects if there are
 * profiles but no readable password: otherwise anybody could choose a new one and see the codes.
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

/** Also stores the length for later starts. */
export const savePasswordLenInStorage = async (length: number): Promise<void> => {
  setPasswordLenInGlobalStore(length);
  await storage.setItem(ASYNC_STORAGE_KEYS.OTP.PASSWORD_LEN, JSON.stringify(length));
};

/** True if the text has the right length and only digits. The keypad for this password has no other keys. */
export const isPossiblePassword = (text: string, length: number): boolean =>
  text.length === length && /^[0-9]+$/.test(text);
