import {disableFingerPrint, findBiometricUsername} from '../../../domain/biometrics/credentials';
import type {SensorType} from '../../../platform/biometrics/types';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {succeeds} from '../../../util/succeeds';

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
