/** The bank's own component for digital signatures: it holds the customer's certificate and keys. */
export interface SigningSdk {
  /** Fails when the phone holds no certificate. */
  certificateIsExist(): Promise<unknown>;
  /** Gives the PKCS#7 signature of a text. */
  signPKCS7(text: string): Promise<string>;
  /** Removes the certificate and its owner from the phone. */
  logOut(): Promise<unknown>;
}
