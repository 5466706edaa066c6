import {signingSdk} from '../../platform/signing';
import type {EnrollmentOutcome} from '../../platform/signing/types';
import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';

const {DIGITAL_SIGNING_CERTIFICATE_TYPE, DIGITAL_SIGNING_REFUSALS} = STORED;

/** The customer's signing certificate on this phone. */
export const SignatureSdk = {
  ...signingSdk,

  /**
   * Stores how the customer got the certificate: by signing up ("before_login") or while logged in ("after_login").
   * With "unused" the sign-up found an existing customer, with "unanswered" the bank didn't answer the sign-up; both
   * still have to log in here. A certificate without any of these is left over from a failed sign-up.
   */
  keepCertificate: (type: 'before_login' | 'after_login' | 'unused' | 'unanswered'): Promise<void> =>
    storage.setItem(DIGITAL_SIGNING_CERTIFICATE_TYPE, type),

  /**
   * True if the owner of the certificate hasn't logged in since they got it. The customer known to the phone may be
   * somebody else.
   */
  isUnused: async (): Promise<boolean> =>
    ['unused', 'unanswered'].includes((await storage.getItem(DIGITAL_SIGNING_CERTIFICATE_TYPE)) ?? ''),

  /** True if the bank hasn't answered the sign-up: the customer may have to repeat it. */
  isUnanswered: async (): Promise<boolean> =>
    (await storage.getItem(DIGITAL_SIGNING_CERTIFICATE_TYPE)) === 'unanswered',

  /**
   * Gets a new certificate on the component's own screens. The phone may end the app behind them, so say before if it is
   * for a customer who is logged in.
   */
  enroll: async (isLogin: boolean): Promise<EnrollmentOutcome> => {
    // What is stored is about an earlier certificate.
    await storage
      .multiRemove([DIGITAL_SIGNING_CERTIFICATE_TYPE, DIGITAL_SIGNING_REFUSALS])
      .catch(() => undefined);
    if (isLogin) await SignatureSdk.keepCertificate('after_login');
    return signingSdk.enroll();
  },

  logOut: async (): Promise<void> => {
    await signingSdk.logOut();
    void storage.removeItem(DIGITAL_SIGNING_CERTIFICATE_TYPE).catch(() => undefined);
  },
};
