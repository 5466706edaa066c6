import {disableFingerPrint, findBiometricUsername} from '../../../domain/biometrics/credentials';
import type {SensorType} from '../../../platform/biometrics/types';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {succeeds} from '../../../util/succeeds';

/** Forgets the credentials that are no longer right. Gives the sensor that the customer could log in with till now. */
export const endBiometricLogin = async (): Promise<SensorType | undefined> => {
  const wasOn = (await findBiometricUsername()) !== undefined;
  const isOff = await succeeds(disableFingerPrint());
  if (!wasOn || !isOff) return undefined;
  return (
    GlobalStore.get(KEYS.BIOMETRICS_TYPE) ?? GlobalStore.get(KEYS.BIOMETRICS_TYPE_ERROR) ?? 'Fingerprint'
  );
};
