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

/**
 * The keys are in use on customers' phones: don't change them. Earlier versions stored the password so that it could
 * be read without a fingerprint.
 */
const USERNAME = 'ownerUsername';
const PASSWORD = 'ownerPassword';
const EARLIER_USERNAME = 'username';
const EARLIER_PASSWORD = 'password';

/** The user name for the login by fingerprint or face. An empty one, left by a removal, counts as none. */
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
 * Removes the password that an earlier version stored unprotected. Returns true if its customer still has to be asked
 * whether to use the login by fingerprint or face again; until then the user name of that version stays stored.
 */
export const endEarlierLogin = async (): Promise<boolean> => {
  await secureStore.remove(EARLIER_PASSWORD);
  return (await findBiometricUsername()) === undefined && Boolean(await secureStore.get(EARLIER_USERNAME));
};

/**
 * Reads the credentials after the owner of the phone has been recognised. If the system has made them invalid, for
 * example because a finger was added, removes them and returns undefined.
 */
export const getUsernameAndPassword = async (prompt: BiometricPrompt): Promise<Credentials | undefined> => {
  const username = await secureStore.get(USERNAME);
  const password = await ownerStore.get(PASSWORD, prompt);
  if (username && password) return {username, password};
  await disableFingerPrint();
  return undefined;
};

/**
 * Switches the login by fingerprint or face on, after the owner has been recognised. The message of its error can be
 * shown.
 */
export const enableFingerPrint = async (username: string, password: string): Promise<void> => {
  try {
    await ownerStore.set(PASSWORD, password, ownerPrompt());
    // Store the name last: it means that the password is there too.
    await secureStore.set(USERNAME, username);
  } catch (error) {
    // Keep EARLIER_USERNAME: because of it, the next login offers this again.
    await allSettled([secureStore.remove(USERNAME), ownerStore.remove(PASSWORD)]).catch(() => undefined);
    throw new Error(textOfFailure(error));
  }
};

const normalise = (username: string): string => cleanUsername(username).toLowerCase();

/** Compares user names without regard to capital letters, since customers type them either way. */
export const isSameUsername = (one: string, other: string): boolean => normalise(one) === normalise(other);

/** Call after a login: removes the credentials if they belong to another customer. */
export const clearFingerprintIfUsernameChanged = async (username: string): Promise<void> => {
  const kept = await findBiometricUsername();
  if (kept && !isSameUsername(kept, username)) await disableFingerPrint();
};
