import type {BiometricPrompt} from '../../platform/biometrics/types';
import {ownerStore} from '../../platform/ownerStore';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {getBiometricInfo, ownerPrompt, type BiometricInfo} from '../biometrics/sensor';

const {BIOMETRIC_LOGIN_ENABLE} = ASYNC_STORAGE_KEYS.OTP;

/** Only the owner of the phone can read it, which proves who they are: what it says doesn't matter. */
const PROOF = 'ownerOfOtp';

/** Whether the customer wants to open the generator by fingerprint or face. */
export const isBiometricUnlockEnabled = async (): Promise<boolean> =>
  (await storage.getItem(BIOMETRIC_LOGIN_ENABLE)) === 'true';

export const removeProof = (): Promise<void> => ownerStore.remove(PROOF);

/** Switches it on, once the owner has been recognised, or off. */
export const enableBiometricUnlock = async (isEnabled: boolean): Promise<void> => {
  if (isEnabled) await ownerStore.set(PROOF, 'true', ownerPrompt());
  else await removeProof();
  await storage.setItem(BIOMETRIC_LOGIN_ENABLE, JSON.stringify(isEnabled));
};

/** What the generator may be opened with beside its password, if anything. */
export const findUnlockSensor = async (): Promise<BiometricInfo | undefined> => {
  try {
    const sensor = await getBiometricInfo();
    return (await isBiometricUnlockEnabled()) ? sensor : undefined;
  } catch {
    return undefined;
  }
};

/**
 * Asks for the owner of the phone. False, and switched off, when there is no proof of them: somebody has added a finger,
 * or an earlier version has kept none.
 */
export const recogniseOwner = async (prompt: BiometricPrompt): Promise<boolean> => {
  const isOwner = (await ownerStore.get(PROOF, prompt)) !== null;
  if (!isOwner) await enableBiometricUnlock(false);
  return isOwner;
};
