import {gcm} from '@noble/ciphers/aes.js';
import {bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes} from '@noble/ciphers/utils.js';
import {p256} from '@noble/curves/nist.js';
import {hkdf} from '@noble/hashes/hkdf.js';
import {sha256} from '@noble/hashes/sha2.js';

/*
 * How a device and the bank's server keep a text from everybody else. Both sides run this file.
 *
 * Each side has a key pair on the curve P-256 and knows the other's public key (compressed, 33 bytes). The secret
 * that the two share (the x coordinate of the common point, 32 bytes) goes through HKDF-SHA-256, without salt and
 * with the name of the direction as info, and gives the AES-256 key. A message is a nonce of 12 random bytes, then
 * the text (UTF-8) encrypted by AES-GCM with its tag of 16 bytes. Keys and messages travel as hexadecimal text.
 */

type RandomBytes = (count: number) => Uint8Array;
export type Direction = 'device to server' | 'server to device';

export interface KeyPair {
  secretKey: string;
  publicKey: string;
}

// A device makes one key pair in its life. The tables that speed up later ones would take most of a second on a phone.
p256.Point.BASE.precompute(1);

const NONCE_LENGTH = 12;
const SEED_LENGTH = 48;

export const createKeyPair = (randomBytes: RandomBytes): KeyPair => {
  const {secretKey, publicKey} = p256.keygen(randomBytes(SEED_LENGTH));
  return {secretKey: bytesToHex(secretKey), publicKey: bytesToHex(publicKey)};
};

const messageKey = (secretKey: string, otherPublicKey: string, direction: Direction): Uint8Array => {
  const point = p256.getSharedSecret(hexToBytes(secretKey), hexToBytes(otherPublicKey));
  const sharedSecret = point.subarray(1);
  return hkdf(sha256, sharedSecret, undefined, utf8ToBytes(direction), 32);
};

export const encrypt = (
  text: string,
  secretKey: string,
  otherPublicKey: string,
  direction: Direction,
  randomBytes: RandomBytes,
): string => {
  const nonce = randomBytes(NONCE_LENGTH);
  const cipher = gcm(messageKey(secretKey, otherPublicKey, direction), nonce);
  return bytesToHex(concatBytes(nonce, cipher.encrypt(utf8ToBytes(text))));
};

/** Fails when the message was not made by the other side for this one. */
export const decrypt = (
  message: string,
  secretKey: string,
  otherPublicKey: string,
  direction: Direction,
): string => {
  const bytes = hexToBytes(message);
  const cipher = gcm(messageKey(secretKey, otherPublicKey, direction), bytes.subarray(0, NONCE_LENGTH));
  return bytesToUtf8(cipher.decrypt(bytes.subarray(NONCE_LENGTH)));
};
