import {platformStorage} from '../platform/storage';
import type {ASYNC_STORAGE_KEYS} from './constants/asyncStorageKeys';

type ValueOf<Keys> = Keys[keyof Keys];
type ListedKeys = typeof ASYNC_STORAGE_KEYS;
type KeyOfLanguage = ListedKeys[
  'CURRENT_CALENDAR_TYPE' | 'LANGUAGE_CHANGE_LIST' | 'LANGUAGE_CHANGE_LIST_HASH_CODE'];

/** A key has to be listed, so that whoever adds one decides whether the next customer may find what lies under it. */
export type StorageKey =
  ValueOf<Omit<ListedKeys, 'OTP'>> | ValueOf<ListedKeys['OTP']> | `${string}_${KeyOfLanguage}`;

interface Storage {
  getItem(key: StorageKey): Promise<string | null>;
  setItem(key: StorageKey, text: string): Promise<void>;
  removeItem(key: StorageKey): Promise<void>;
  multiSet(entries: [StorageKey, string][]): Promise<void>;
  multiRemove(keys: StorageKey[]): Promise<void>;
  /** Also those of the device's facilities and of earlier versions. */
  getAllKeys(): Promise<readonly string[]>;
}

/** What the device keeps when the app ends: texts by key. Secrets belong in `KeyStoreUtils`. */
export const storage: Storage = platformStorage;
