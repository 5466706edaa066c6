import {createHmac, randomBytes} from 'node:crypto';
import type {OtpType} from '../src/server/services/otp';

export interface Generator {
  /** Hexadecimal. */
  secret: string;
  /** The digits of a code. */
  length: number;
  /** How long a code is good for, in milliseconds. */
  period: number;
}

/** TOTP, as in RFC 6238. */
const codeOf = ({secret, length}: Generator, period: number): string => {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(period));
  const digest = createHmac('sha1', Buffer.from(secret, 'hex')).update(counter).digest();
  const number = digest.readUInt32BE((digest.at(-1) ?? 0) & 0xf) & 0x7fffffff;
  return String(number % 10 ** length).padStart(length, '0');
};

/** The period to which the code belongs: the present one, or the one before, because typing and sending take a while. */
export const findPeriod = (generator: Generator, code: string | undefined): number | undefined => {
  const now = Math.floor(Date.now() / generator.period);
  return [now, now - 1].find(period => codeOf(generator, period) === code);
};

/** The generators of one-time passwords on the phones of customers, as the bank knows them. */
export class Generators {
  private readonly known = new Map<string, Generator & {usedUntil: number}>();

  /** Replaces the customer's earlier generator of this type. */
  add(cif: string, type: OtpType, given?: Generator): Generator {
    const generator = given ?? {secret: randomBytes(20).toString('hex'), length: 6, period: 60_000};
    this.known.set(`${cif} ${type}`, {...generator, usedUntil: 0});
    return generator;
  }

  /** Whether the code is right. After that, neither it nor an earlier one is accepted. */
  use(cif: string, type: OtpType, code: string | undefined): boolean {
    const generator = this.known.get(`${cif} ${type}`);
    const period = generator && findPeriod(generator, code);
    if (!generator || period === undefined || period <= generator.usedUntil) return false;
    generator.usedUntil = period;
    return true;
  }
}
