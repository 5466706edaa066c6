/**
 * Encrypts texts that only this device and the bank's server can read. All methods reject when a key is missing or
 * wrong.
 */
export interface KeyAgreement {
  /** The server needs this key to encrypt for the device and to read what the device has encrypted. */
  getPublicKey(): Promise<string>;
  encryptForServer(text: string): Promise<string>;
  decryptFromServer(message: string): Promise<string>;
}
