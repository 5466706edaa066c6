import type {ScreenComponent, ScreenLoader} from './types';

const loaders = new Map<string, ScreenLoader>();
const loaded = new Map<string, Promise<ScreenComponent>>();

export const registerScreen = (name: string, loader: ScreenLoader): void => {
  loaders.set(name, loader);
  loaded.delete(name);
};

export const isRegistered = (name: string): boolean => loaders.has(name);

export const loadScreen = (name: string): Promise<ScreenComponent> => {
  const known = loaded.get(name);
  if (known) return known;
  const loader = loaders.get(name);
  if (!loader) return Promise.reject(new Error(`No screen is registered as "${name}".`));
  const loading = loader();
  loaded.set(name, loading);
  // Forget a failed load, so that the next attempt loads it again.
  loading.catch(() => loaded.delete(name));
  return loading;
};
