import type {BiometricPrompt} from '../biometrics/types';

/**
 * Secrets that only the device's owner can open: the system asks for them each time, also before it takes a new one.
 * Whoever isn't recognised fails with a `BiometricFailure`.
 */
export interface OwnerStore {
  /** Nothing when there is none, or none any more: a new finger or face makes all of them void. */
  get(name: string, prompt: BiometricPrompt): Promise<string | null>;
  set(name: string, value: string, prompt: BiometricPrompt): Promise<void>;
  remove(name: string): Promise<void>;
}
