import {i18n} from '../../i18n/i18n';
import type {SensorType} from '../../platform/biometrics/types';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {succeeds} from '../../util/succeeds';
import {disableFingerPrint, findBiometricUsername} from './credentials';

/**
 * Removes the stored credentials, which are no longer right. Returns the sensor if the login by fingerprint or face was
 * on.
 */
export const endBiometricLogin = async (): Promise<SensorType | undefined> => {
  const wasOn = (await findBiometricUsername()) !== undefined;
  const isOff = await succeeds(disableFingerPrint());
  if (!wasOn || !isOff) return undefined;
  return (
    GlobalStore.get(KEYS.BIOMETRICS_TYPE) ?? GlobalStore.get(KEYS.BIOMETRICS_TYPE_ERROR) ?? 'Fingerprint'
  );
};

/** Call after a new password for the login. Returns `success`, and below it that the fingerprint or face is off. */
export const endWithPassword = async (success: string): Promise<string> => {
  const sensor = await endBiometricLogin();
  if (!sensor) return success;
  return `${success}\n${i18n(sensor === 'Face ID' ? 'login.faceIDDisabled' : 'login.fingerPrintDisabled')}`;
};
