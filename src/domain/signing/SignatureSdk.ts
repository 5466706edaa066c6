import {signingSdk} from '../../platform/signing';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';

/** The customer's signing certificate on this phone. */
export const SignatureSdk = {
  certificateIsExist: () => signingSdk.certificateIsExist(),
  signPKCS7: (text: string) => signingSdk.signPKCS7(text),

  logOut: async (): Promise<void> => {
    await signingSdk.logOut();
    void storage.removeItem(STORED.DIGITAL_SIGNING_CERTIFICATE_TYPE).catch(() => undefined);
  },
};
