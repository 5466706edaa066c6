import {storage} from '../../platform/storage';

/** The stored text. One that is empty or can't be read counts as none, and takes no other with it. */
export const readStored = async (key: string): Promise<string | undefined> => {
  try {
    return (await storage.getItem(key)) || undefined;
  } catch {
    return undefined;
  }
};

/**
 * Keeps a text for the next start, or forgets it when there is none. What the app does now doesn't depend on it, so
 * a device without room for it goes on.
 */
export const keepStored = async (key: string, text: string | undefined): Promise<void> => {
  try {
    await (text === undefined ? storage.removeItem(key) : storage.setItem(key, text));
  } catch {
    // The next start takes the build's value, or the one kept before.
  }
};
