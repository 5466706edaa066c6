import type {BiometricPrompt} from '../../platform/biometrics/types';
import {ownerStore} from '../../platform/ownerStore';
import {secureStore} from '../../platform/secureStore';
import {allSettled} from '../../util/allSettled';
import {cleanUsername} from '../../util/texts';
import {ownerPrompt, textOfFailure} from './sensor';

export interface Credentials {
  username: string;
  password: string;
}

/** Items on customers' phones. Earlier versions kept the password where it could be read without a finger. */
const USERNAME = 'ownerUsername';
const PASSWORD = 'ownerPassword';
const EARLIER_USERNAME = 'username';
const EARLIER_PASSWORD = 'password';

/** Who can log in here by fingerprint or face; an emptied name is nobody's. */
export const findBiometricUsername = async (): Promise<string | undefined> =>
  (await secureStore.get(USERNAME).catch(() => null)) || undefined;

/** Switches the login by fingerprint or face off: nothing of its credentials stays. */
export const disableFingerPrint = (): Promise<void> =>
  allSettled([
    secureStore.remove(USERNAME),
    secureStore.remove(EARLIER_USERNAME),
    secureStore.remove(EARLIER_PASSWORD),
    ownerStore.remove(PASSWORD),
  ]);

/**
 * Removes the password that an earlier version left open to every finger. Answers whether its customer has yet to decide
 * anew on the login by fingerprint or face: the name that lay beside it tells, and stays until then.
 */
export const endEarlierLogin = async (): Promise<boolean> => {
  await secureStore.remove(EARLIER_PASSWORD);
  return (await findBiometricUsername()) === undefined && Boolean(await secureStore.get(EARLIER_USERNAME));
};

/**
 * Opens the credentials to the owner of the phone. Nothing when they are void, such as after somebody has added a
 * finger: then they are removed.
 */
export const getUsernameAndPassword = async (prompt: BiometricPrompt): Promise<Credentials | undefined> => {
  const username = await secureStore.get(USERNAME);
  const password = await ownerStore.get(PASSWORD, prompt);
  if (username && password) return {username, password};
  await disableFingerPrint();
  return undefined;
};

/** Switches it on, once the owner has been recognised. A failure has a text to show. */
export const enableFingerPrint = async (username: string, password: string): Promise<void> => {
  try {
    await ownerStore.set(PASSWORD, password, ownerPrompt());
    // Last: it tells that both are there.
    await secureStore.set(USERNAME, username);
  } catch (error) {
    await disableFingerPrint().catch(() => undefined);
    throw new Error(textOfFailure(error));
  }
};

const normalise = (username: string): string => cleanUsername(username).toLowerCase();

/** Customers write their name now with a capital letter, now without. */
export const isSameUsername = (one: string, other: string): boolean => normalise(one) === normalise(other);

/** Another customer who logs in does not keep the credentials of the one before. */
export const clearFingerprintIfUsernameChanged = async (username: string): Promise<void> => {
  const kept = await findBiometricUsername();
  if (kept && !isSameUsername(kept, username)) await disableFingerPrint();
};
