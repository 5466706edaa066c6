/** Texts that only this device and the bank's server can read. Every operation fails when the keys don't serve. */
export interface KeyAgreement {
  /** By this key the server encrypts for the device and reads what comes from it. */
  getPublicKey(): Promise<string>;
  encryptForServer(text: string): Promise<string>;
  decryptFromServer(message: string): Promise<string>;
}
