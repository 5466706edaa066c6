import {signingSdk} from '../../platform/signing';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';

const {DIGITAL_SIGNING_CERTIFICATE_TYPE} = STORED;

/** The customer's signing certificate on this phone. */
export const SignatureSdk = {
  ...signingSdk,

  /**
   * Remembers that the certificate has an owner at the bank, and how they got it: in signing up, or logged in. Whoever
   * turned out to be a customer already is yet to log in here ("unused"), as is one whose sign-up the bank hasn't
   * answered. A certificate without this is left over from a sign-up that failed.
   */
  keepCertificate: (type: 'before_login' | 'after_login' | 'unused' | 'unanswered'): Promise<void> =>
    storage.setItem(DIGITAL_SIGNING_CERTIFICATE_TYPE, type),

  /** Its owner hasn't logged in here since: the customer whom the phone knows may be somebody else. */
  isUnused: async (): Promise<boolean> =>
    ['unused', 'unanswered'].includes((await storage.getItem(DIGITAL_SIGNING_CERTIFICATE_TYPE)) ?? ''),

  /** Its owner may have to sign up once more. */
  isUnanswered: async (): Promise<boolean> =>
    (await storage.getItem(DIGITAL_SIGNING_CERTIFICATE_TYPE)) === 'unanswered',

  logOut: async (): Promise<void> => {
    await signingSdk.logOut();
    void storage.removeItem(DIGITAL_SIGNING_CERTIFICATE_TYPE).catch(() => undefined);
  },
};
