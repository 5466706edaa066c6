import {i18n} from '../../i18n/i18n';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {allSettled} from '../../util/allSettled';

export interface Credentials {
  username: string;
  password: string;
}

/** Fails when none are kept. An emptied item counts as none. */
export const getUsernameAndPassword = async (): Promise<Credentials> => {
  const [username, password] = await Promise.all([
    KeyStoreUtils.get('username'),
    KeyStoreUtils.get('password'),
  ]);
  if (!username || !password) throw new Error('No credentials are kept.');
  return {username, password};
};

/** Switches the login by fingerprint or face off: nothing of its credentials stays. */
export const disableFingerPrint = (): Promise<void> =>
  allSettled([KeyStoreUtils.remove('username'), KeyStoreUtils.remove('password')]);

/** Switches it on. The user name is kept last: it tells that both are there. A failure has a text to show. */
export const enableFingerPrint = async (username: string, password: string): Promise<void> => {
  try {
    await KeyStoreUtils.set('password', password);
    await KeyStoreUtils.set('username', username);
  } catch {
    await disableFingerPrint().catch(() => undefined);
    throw new Error(i18n('exceptions.general_unknown'));
  }
};

const normalise = (username: string): string => username.trim().toLowerCase();

/** Customers write their name now with a capital letter, now without. */
export const isSameUsername = (one: string, other: string): boolean => normalise(one) === normalise(other);

/** Another customer who logs in does not keep the credentials of the one before. */
export const clearFingerprintIfUsernameChanged = async (username: string): Promise<void> => {
  const kept = await getUsernameAndPassword().catch(() => undefined);
  if (kept && !isSameUsername(kept.username, username)) await disableFingerPrint();
};
