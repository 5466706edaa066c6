import {deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY} from 'expo-secure-store';
import type {SecureStore} from './types';

/** Secrets are readable on this device alone, and only while it is unlocked. */
const options = {keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY};

export const secureStore: SecureStore = {
  get: name => getItemAsync(name, options),
  set: (name, value) => setItemAsync(name, value, options),
  remove: name => deleteItemAsync(name, options),
};
