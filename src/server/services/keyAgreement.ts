import {keyAgreement} from '../../platform/keyAgreement';
import {unknownError} from '../errors';

const withoutCause = async (result: Promise<string>): Promise<string> => {
  try {
    return await result;
  } catch {
    throw unknownError();
  }
};

/** The key by which the bank encrypts for this device. */
export const getPublicKey = (): Promise<string> => withoutCause(keyAgreement.getPublicKey());

/** Only the bank can read the result. */
export const encryptByECDH = (text: string): Promise<string> =>
  withoutCause(keyAgreement.encryptForServer(text));

/** Reads what the bank encrypted for this device. */
export const decryptByECDH = (cipher: string): Promise<string> =>
  withoutCause(keyAgreement.decryptFromServer(cipher));

export const getCipherMessage = (token: string, verificationCode: string): Promise<string> =>
  encryptByECDH(JSON.stringify({token, verificationCode}));
