import {device} from '../../../platform/device';
import {SignatureSdk} from '../SignatureSdk';

/**
 * The bank tells which certificate of the customer is valid from now on, by its public key. One on this phone with
 * another key goes. Answers whether it has gone.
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
