import {deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY} from 'expo-secure-store';
import {Platform} from 'react-native';
import {BiometricFailure, biometrics} from '../biometrics';
import type {BiometricFailureName, BiometricPrompt} from '../biometrics/types';
import {inFront} from '../inFront';
import type {OwnerStore} from './types';

const optionsFor = ({message}: BiometricPrompt) => ({
  requireAuthentication: true,
  authenticationPrompt: message,
  keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY,
});

/** The library gives the reason for a failure only in the text of its error. */
const REASONS: readonly [message: RegExp, name: BiometricFailureName][] = [
  [/User canceled/, 'UserCancel'],
  [/\(code: 5\)|interaction is not allowed/, 'SystemCancel'],
  // Blocked until the customer unlocks the phone with its PIN or pattern.
  [/Lockout permanent/, 'FingerprintScannerNotAvailable'],
  [/Lockout/, 'DeviceLocked'],
  [/No biometrics/, 'FingerprintScannerNotEnrolled'],
  [/hardware/i, 'FingerprintScannerNotAvailable'],
  [/Authentication failed/, 'AuthenticationFailed'],
];

const explain = (error: unknown): never => {
  const reason = REASONS.find(([message]) => message.test(String(error)));
  throw new BiometricFailure(reason?.[1] ?? 'FingerprintScannerUnknownError');
};

/**
 * The prompts that are open now. The app can't close them, so a second request for the same secret gets the same
 * answer.
 */
const asked = new Map<string, Promise<string | null>>();

const ask = (name: string, prompt: BiometricPrompt): Promise<string | null> => {
  const answer = inFront()
    .then(() => getItemAsync(name, optionsFor(prompt)))
    .catch(explain)
    .finally(() => asked.delete(name));
  asked.set(name, answer);
  return answer;
};

export const ownerStore: OwnerStore = {
  get: (name, prompt) => asked.get(name) ?? ask(name, prompt),
  set: async (name, value, prompt) => {
    await inFront();
    if (Platform.OS === 'ios') {
      // iOS doesn't ask the owner before it saves, and can't replace a secret that has become invalid.
      await biometrics.authenticate(prompt);
      await deleteItemAsync(name);
    }
    await setItemAsync(name, value, optionsFor(prompt)).catch(explain);
  },
  remove: name => deleteItemAsync(name),
};
