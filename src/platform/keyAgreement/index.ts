import configuration from 'build/configuration';
import {getRandomBytes} from 'expo-crypto';
import {keepResult} from '../keepResult';
import {secureStore} from '../secureStore';
import type {KeyPair} from './scheme';
import type {KeyAgreement} from './types';

const ITEM = 'keyAgreementKeyPair';

/** Empty in a build for a bank without one-time passwords: then every operation that needs it fails. */
const {SERVER_PUBLIC_KEY = ''}: {SERVER_PUBLIC_KEY?: string; BANK_ID: string} = configuration;

/** Loaded only when needed: few customers need it, and it would slow down the app's start. */
const loadScheme = () => import('./scheme');

const getKeyPair = keepResult(async (): Promise<KeyPair> => {
  const stored = await secureStore.get(ITEM);
  if (stored) return JSON.parse(stored) as KeyPair;
  const {createKeyPair} = await loadScheme();
  const keyPair = createKeyPair(getRandomBytes);
  await secureStore.set(ITEM, JSON.stringify(keyPair));
  return keyPair;
});

export const keyAgreement: KeyAgreement = {
  getPublicKey: async () => (await getKeyPair()).publicKey,
  encryptForServer: async text => {
    const [{encrypt}, {secretKey}] = await Promise.all([loadScheme(), getKeyPair()]);
    return encrypt(text, secretKey, SERVER_PUBLIC_KEY, 'device to server', getRandomBytes);
  },
  decryptFromServer: async message => {
    const [{decrypt}, {secretKey}] = await Promise.all([loadScheme(), getKeyPair()]);
    return decrypt(message, secretKey, SERVER_PUBLIC_KEY, 'server to device');
  },
};
