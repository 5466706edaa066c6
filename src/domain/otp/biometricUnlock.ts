import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {getBiometricInfo, type BiometricInfo} from '../biometrics/sensor';

const {BIOMETRIC_LOGIN_ENABLE} = ASYNC_STORAGE_KEYS.OTP;

/** Whether the customer wants to open the generator by fingerprint or face. */
export const isBiometricUnlockEnabled = async (): Promise<boolean> =>
  (await storage.getItem(BIOMETRIC_LOGIN_ENABLE)) === 'true';

export const enableBiometricUnlock = (isEnabled: boolean): Promise<void> =>
  storage.setItem(BIOMETRIC_LOGIN_ENABLE, JSON.stringify(isEnabled));

/** What the generator may be opened with beside its password, if anything. */
export const findUnlockSensor = async (): Promise<BiometricInfo | undefined> => {
  try {
    const sensor = await getBiometricInfo();
    return (await isBiometricUnlockEnabled()) ? sensor : undefined;
  } catch {
    return undefined;
  }
};
