import {hmac} from '@noble/hashes/hmac.js';
import {sha1} from '@noble/hashes/legacy.js';
import {hexToBytes} from '@noble/hashes/utils.js';
import {askBankTime} from '../../server/askBankTime';
import {timeOfCodes} from '../../server/bankClock';
import {outcomeOfCode, rememberCode, sentCodes} from '../../server/sentCodes';
import {getOtpConfig, readSecret, type OtpConfig, type OtpType} from './profiles';

/** Makes the codes of one profile. Times are in milliseconds since 1970. */
interface OtpGenerator {
  codeAt(time: number): string;
  /** How long the code for that time stays valid. */
  timeLeft(time: number): number;
}

/** The time-based one-time password of RFC 6238, with HMAC-SHA-1. The secret is hexadecimal. */
export const createOtpGenerator = (
  secret: string,
  {otpGenerationPeriod: period, otpLength: length}: OtpConfig,
): OtpGenerator => {
  const key = hexToBytes(secret);
  if (key.length === 0 || !(period > 0) || !(length > 0)) throw new Error('No codes can be made.');
  return {
    codeAt: time => {
      const periods = Math.floor(time / period);
      const counter = new DataView(new ArrayBuffer(8));
      counter.setUint32(0, periods / 2 ** 32);
      counter.setUint32(4, periods);
      const digest = hmac(sha1, key, new Uint8Array(counter.buffer));
      const offset = (digest.at(-1) ?? 0) & 0xf;
      const number = new DataView(digest.buffer, digest.byteOffset).getUint32(offset) & 0x7fffffff;
      return String(number % 10 ** length).padStart(length, '0');
    },
    timeLeft: time => period - (time % period),
  };
};

/** Fails when the secret is missing or can't be read. */
export const openOtpGenerator = async (otpType: OtpType, config: OtpConfig): Promise<OtpGenerator> =>
  createOtpGenerator(await readSecret(otpType), config);

/** The settings of a type. Rejects if this device can't make its codes, also if only the secret is missing. */
export const getWorkingOtpConfig = async (otpType: OtpType): Promise<OtpConfig> => {
  const config = await getOtpConfig(otpType);
  await openOtpGenerator(otpType, config);
  return config;
};

interface OtpEvents {
  /** Called with each new code, and with an empty text while the present one is used: the bank takes each once. */
  onCode: (code: string) => void;
  onSecond: (secondsLeft: number) => void;
}

/** Calls `onCode` at once with the present code, and then with each new one. Returns the function that stops it. */
export const followOtp = (generator: OtpGenerator, {onCode, onSecond}: OtpEvents): (() => void) => {
  let timer: ReturnType<typeof setTimeout>;
  let goodUntil: number | undefined;
  let isTimeKnown = false;
  const learnTime = async () => {
    isTimeKnown = await askBankTime();
  };
  let offered = '';
  const offer = (code: string) => onCode((offered = code));
  const tick = () => {
    const now = timeOfCodes();
    const left = generator.timeLeft(now);
    timer = setTimeout(tick, left % 1000 || 1000);
    if (now + left !== goodUntil) {
      // Without a network, the next code asks again.
      if (!isTimeKnown) void learnTime();
      goodUntil = now + left;
      const code = generator.codeAt(now);
      // From now on, the app notices when it is sent to the bank.
      rememberCode(code, left);
      offer(['used', 'unheard'].includes(outcomeOfCode(code) ?? '') ? '' : code);
    }
    onSecond(Math.ceil(left / 1000));
  };
  tick();
  // After a lost answer it stays, for the repetition: the bank can't take both.
  const stopWatching = sentCodes.watch(() => outcomeOfCode(offered) === 'used' && offer(''));
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
};
