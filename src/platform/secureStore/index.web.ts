import {browserDatabase, settled} from '../browserDatabase';
import {keepResult} from '../keepResult';
import type {SecureStore} from './types';

const ENCRYPTION_KEY = 'encryptionKey';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const table = browserDatabase('secureStore', ['keys', 'items']);

const getKey = keepResult(async () => {
  const stored = await settled<CryptoKey | undefined>((await table('keys', 'readonly')).get(ENCRYPTION_KEY));
  if (stored) return stored;
  const key = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  await settled((await table('keys', 'readwrite')).put(key, ENCRYPTION_KEY));
  return key;
});

export const secureStore: SecureStore = {
  get: async name => {
    const sealed = await settled<Sealed | undefined>((await table('items', 'readonly')).get(name));
    if (!sealed) return null;
    const {iv, data} = sealed;
    return new TextDecoder().decode(await crypto.subtle.decrypt({name: 'AES-GCM', iv}, await getKey(), data));
  },
  set: async (name, value) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const sealed: Sealed = {
      iv,
      data: await crypto.subtle.encrypt({name: 'AES-GCM', iv}, await getKey(), text),
    };
    await settled((await table('items', 'readwrite')).put(sealed, name));
  },
  remove: async name => {
    await settled((await table('items', 'readwrite')).delete(name));
  },
};
