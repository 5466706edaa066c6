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

/** The library tells why nobody was recognised in its message alone. */
const REASONS: readonly [message: RegExp, name: BiometricFailureName][] = [
  [/User canceled/, 'UserCancel'],
  [/\(code: 5\)|interaction is not allowed/, 'SystemCancel'],
  // Until the phone was unlocked in another way.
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

/** What the phone asks for now. Nobody can take its question back: whoever asks again meanwhile gets its answer. */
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
      // It asks nobody about a new secret, and lets a void one stand in its way.
      await biometrics.authenticate(prompt);
      await deleteItemAsync(name);
    }
    await setItemAsync(name, value, optionsFor(prompt)).catch(explain);
  },
  remove: name => deleteItemAsync(name),
};
