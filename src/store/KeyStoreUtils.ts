import {secureStore} from '../platform/secureStore';
import type {KEY_STORE_ITEMS} from './constants/keyStoreItems';

type Items = typeof KEY_STORE_ITEMS;

export type KeyStoreItem =
  Exclude<Items[keyof Items], Items['OTP_SECRET_KEY']> | `${Items['OTP_SECRET_KEY']}_${string}`;

const get = async (item: KeyStoreItem): Promise<string> => {
  const text = await secureStore.get(item);
  if (text === null) throw new Error(`The secure store holds no "${item}".`);
  return text;
};

/** The device's secure store by item. Reading one that isn't there fails. */
export const KeyStoreUtils = {
  get,
  /** Null if there is none: only a store that can't be read makes this fail. */
  find: (item: KeyStoreItem): Promise<string | null> => secureStore.get(item),
  set: (item: KeyStoreItem, text: string): Promise<void> => secureStore.set(item, text),
  remove: (item: KeyStoreItem): Promise<void> => secureStore.remove(item),
};
