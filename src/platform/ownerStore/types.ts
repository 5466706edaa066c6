import type {BiometricPrompt} from '../biometrics/types';

/**
 * Secrets that only the device's owner can use: the system asks for their finger or face on each `get` and `set`. Both
 * reject with a `BiometricFailure` if the owner isn't recognised.
 */
export interface OwnerStore {
  /** Null if there is no such secret, or no valid one: a new finger or face on the phone makes all of them invalid. */
  get(name: string, prompt: BiometricPrompt): Promise<string | null>;
  set(name: string, value: string, prompt: BiometricPrompt): Promise<void>;
  remove(name: string): Promise<void>;
}
