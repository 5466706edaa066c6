import {i18n, textOfCode} from '../../i18n/i18n';

/** Each code has its text in the tables, under "digitalSigning.errors". */
type SigningFailureCode =
  | 'noCertificate'
  | 'certificateRefused'
  | 'deviceCredentialFailed'
  | 'authenticationFailed'
  | 'deviceSecurity'
  | 'signError'
  | 'unavailable'
  | 'generateRawDataServiceError';

export class SigningFailure extends Error {
  override readonly name = 'SigningFailure';

  constructor(readonly code: SigningFailureCode) {
    super(code);
  }

  /** The customer can't sign anything until they get a new certificate. */
  get needsCertificate(): boolean {
    return this.code === 'noCertificate' || this.code === 'certificateRefused';
  }
}

/** The text for a failed signature, or for a failure of the signing component, whose codes are its own. */
export const getSigningMessage = (error: unknown): string => {
  const {code} = (error ?? {}) as {code?: unknown};
  return textOfCode('digitalSigning.errors', code, i18n('digitalSigning.errors.general'));
};
