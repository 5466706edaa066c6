import {biometrics} from '../biometrics';
import {secureStore} from '../secureStore';
import type {OwnerStore} from './types';

export const ownerStore: OwnerStore = {
  get: async (name, prompt) => {
    await biometrics.authenticate(prompt);
    return secureStore.get(name);
  },
  set: async (name, value, prompt) => {
    await biometrics.authenticate(prompt);
    await secureStore.set(name, value);
  },
  remove: name => secureStore.remove(name),
};
