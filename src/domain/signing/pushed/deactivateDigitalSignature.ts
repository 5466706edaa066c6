import {device} from '../../../platform/device';
import {SignatureSdk} from '../SignatureSdk';

/**
 * Removes the certificate on this phone if the bank now accepts another one: `validKey` is the public key of the valid
 * one. Returns true if it was removed.
 */
export const deactivateDigitalSignature = async (validKey: unknown): Promise<boolean> => {
  if (typeof validKey !== 'string' || validKey === '' || device.platformName === 'ios') return false;
  try {
    if ((await SignatureSdk.getPublicKey()) === validKey) return false;
    await SignatureSdk.logOut();
    return true;
  } catch {
    return false;
  }
};
