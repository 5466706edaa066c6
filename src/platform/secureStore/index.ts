import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {SecureStore} from './types';

export const secureStore: SecureStore = {
  get: name => getItemAsync(name),
  set: (name, value) => setItemAsync(name, value),
  remove: name => deleteItemAsync(name),
};
