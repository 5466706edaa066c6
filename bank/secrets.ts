import {randomBytes, scryptSync, timingSafeEqual} from 'node:crypto';

/** A password or PIN as the bank keeps it. */
export interface HashedSecret {
  salt: Buffer;
  hash: Buffer;
}

const hash = (secret: string, salt: Buffer): Buffer => scryptSync(secret, salt, 32);

export const hashSecret = (secret: string): HashedSecret => {
  const salt = randomBytes(16);
  return {salt, hash: hash(secret, salt)};
};

export const isSecret = (typed: string, {salt, hash: kept}: HashedSecret): boolean =>
  timingSafeEqual(hash(typed, salt), kept);
