/*
 * Plays the secure store on two maps of the phone's state, one for plain secrets and one for those
 * behind the sensor. The map that holds a key, not the options given on reading, decides whether
 * the finger is needed. The sensor is awaited first, so a refusal that rejects neither reveals nor
 * stores anything.
 */
import type {PhoneState} from './phoneState';

/** Constants that only an iPhone has. */
const KEYCHAIN_CHOICES = [
  'AFTER_FIRST_UNLOCK',
  'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
  'ALWAYS',
  'ALWAYS_THIS_DEVICE_ONLY',
  'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
  'WHEN_UNLOCKED',
  'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
];

interface Options {
  requireAuthentication?: boolean;
  authenticationPrompt?: string;
}

/** expo-secure-store. When a secret is stored, it is decided whether reading it needs the owner's finger. */
export const secureStore = ({secrets, ownSecrets, sensor}: PhoneState) => ({
  ...Object.fromEntries(KEYCHAIN_CHOICES.map(name => [name, undefined])),
  getValueWithKeyAsync: async (key: string, {authenticationPrompt = ' '}: Options) => {
    if (ownSecrets.has(key)) await sensor.ask(authenticationPrompt);
    return ownSecrets.get(key) ?? secrets.get(key) ?? null;
  },
  setValueWithKeyAsync: async (value: string, key: string, options: Options) => {
    if (options.requireAuthentication) await sensor.ask(options.authenticationPrompt ?? ' ');
    (options.requireAuthentication ? ownSecrets : secrets).set(key, value);
  },
  deleteValueWithKeyAsync: (key: string) => {
    // The key may be in either map, and deleting asks for no finger.
    ownSecrets.delete(key);
    secrets.delete(key);
    return Promise.resolve();
  },
});
