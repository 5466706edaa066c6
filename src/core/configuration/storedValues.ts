import {storage, type StorageKey} from '../../store/storage';

/** The stored text, or undefined if it is missing, empty or can't be read. */
export const readStored = async (key: StorageKey): Promise<string | undefined> => {
  try {
    return (await storage.getItem(key)) || undefined;
  } catch {
    return undefined;
  }
};

/**
 * Stores a text for the next start, or removes it if it is undefined. Errors are ignored, for example when the device
 * is full: use it only for what the app can do without.
 */
export const keepStored = async (key: StorageKey, text: string | undefined): Promise<void> => {
  try {
    await (text === undefined ? storage.removeItem(key) : storage.setItem(key, text));
  } catch {
    // The next start takes the build's value, or the one kept before.
  }
};
