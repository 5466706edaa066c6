import type {BiometricPrompt} from '../../platform/biometrics/types';
import {ownerStore} from '../../platform/ownerStore';
import {beginProof} from '../../platform/presence';
import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {getBiometricInfo, ownerPrompt, type BiometricInfo} from '../biometrics/sensor';

const {BIOMETRIC_LOGIN_ENABLE} = ASYNC_STORAGE_KEYS.OTP;

/**
 * A stored item that only the owner of the phone can read: reading it proves who they are. Its value has no meaning.
 */
const PROOF = 'ownerOfOtp';

/** Whether the customer wants to open the generator by fingerprint or face. */
export const isBiometricUnlockEnabled = async (): Promise<boolean> =>
  (await storage.getItem(BIOMETRIC_LOGIN_ENABLE)) === 'true';

export const removeProof = (): Promise<void> => ownerStore.remove(PROOF);

/** Switches it on, after the owner of the phone has been recognised, or off. */
export const enableBiometricUnlock = async (isEnabled: boolean): Promise<void> => {
  if (isEnabled) await ownerStore.set(PROOF, 'true', ownerPrompt());
  else await removeProof();
  await storage.setItem(BIOMETRIC_LOGIN_ENABLE, JSON.stringify(isEnabled));
};

/**
 * The sensor that opens the generator instead of its password; undefined if there is none or the customer hasn't
 * chosen it.
 */
export const findUnlockSensor = async (): Promise<BiometricInfo | undefined> => {
  try {
    const sensor = await getBiometricInfo();
    return (await isBiometricUnlockEnabled()) ? sensor : undefined;
  } catch {
    return undefined;
  }
};

/**
 * Asks the owner of the phone to prove who they are. If the stored proof is missing, because a finger was added or an
 * earlier version has stored none, returns false and switches this login off.
 */
export const recogniseOwner = async (prompt: BiometricPrompt): Promise<boolean> => {
  const completeProof = beginProof('generator');
  const isOwner = (await ownerStore.get(PROOF, prompt)) !== null;
  if (isOwner) completeProof();
  else await enableBiometricUnlock(false);
  return isOwner;
};
