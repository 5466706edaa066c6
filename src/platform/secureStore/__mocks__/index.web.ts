import type {SecureStore} from '../types';

const items = new Map<string, string>();

/** For tests: it forgets everything when they end. */
export const secureStore: SecureStore = {
  get: name => Promise.resolve(items.get(name) ?? null),
  set: (name, value) => Promise.resolve(void items.set(name, value)),
  remove: name => Promise.resolve(void items.delete(name)),
};
