/** Each code has its text in the tables, under "digitalSigning.errors". */
export type SigningFailureCode =
  | 'noCertificate'
  | 'deviceCredentialFailed'
  | 'authenticationFailed'
  | 'deviceSecurity'
  | 'signError'
  | 'generateRawDataServiceError';

export class SigningFailure extends Error {
  override readonly name = 'SigningFailure';

  constructor(readonly code: SigningFailureCode) {
    super(code);
  }
}
