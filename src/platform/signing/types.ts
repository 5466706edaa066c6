/** How the component's own screens ended; "left" means by the back button. */
export type EnrollmentOutcome = 'enrolled' | 'refused' | 'left';

/**
 * The bank's own component for digital signatures. It holds the customer's certificate and keys, which never leave it.
 * What fails, fails with an error that has a short text `code`.
 */
export interface SigningSdk {
  /** Fails when the phone holds no certificate. */
  certificateIsExist: () => Promise<unknown>;
  /** Shows the component's own screens, where the customer gets a certificate. */
  enroll: () => Promise<EnrollmentOutcome>;
  /** The owner of the certificate. */
  getUser: () => Promise<{phoneNumber: string}>;
  sign: (text: string, phoneNumber: string) => Promise<string>;
  /** Gives the PKCS#7 signature of a text. */
  signPKCS7: (text: string) => Promise<string>;
  getPublicKey: () => Promise<string>;
  /** Removes the certificate and its owner from the phone. */
  logOut: () => Promise<unknown>;
}

export class SigningSdkError extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}
