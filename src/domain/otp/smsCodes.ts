import {smsCapture} from '../../platform/smsCapture';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {fixPersianString} from '../../util/texts';
import {getActivationCodes} from './activationCodes';

/** The first number after the first of the patterns that the message contains. */
export const findSmsCode = (message: string, patterns: readonly string[]): string | undefined => {
  const text = fixPersianString(message);
  const pattern = patterns.map(fixPersianString).find(known => known.trim() !== '' && text.includes(known));
  if (pattern === undefined) return undefined;
  return /[0-9]+/.exec(text.split(pattern)[1] ?? '')?.[0];
};

interface WaitingField {
  onCode: (code: string) => void;
  /** How often this field has started to wait for a message. */
  starts: number;
  /** A code was requested for this field. */
  isExpecting: boolean;
}

export interface SmsCodes {
  /** Call when a code has been requested for this field: it gets the next one. */
  expect(): void;
  /** Call when the customer has moved to this field: of those that expect a code, it gets the next one. */
  prefer(): void;
  stop(): void;
}

/** After so many starts, stop at the next failure: messages can't be read, or the customer has refused it. */
const MOST_STARTS = 5;

/**
 * The phone gives each message to the app only once, so all fields wait together. The last one in the list that expects a
 * code gets it: one that comes late, for a card that the customer has left, must not become the password of the next.
 */
let fields: readonly WaitingField[] = [];
let isReading = false;

const knownPatterns = (): string[] => [
  ...(GlobalStore.get(KEYS.OTP_SMS_PATTERNS_LIST) ?? []),
  ...(getActivationCodes().otpSmsPatterns ?? []),
];

const readMessages = async (): Promise<void> => {
  if (isReading) return;
  isReading = true;
  for (let field = fields.at(-1); field; field = fields.at(-1)) {
    field.starts++;
    try {
      const message = await smsCapture.read();
      const code = findSmsCode(message, knownPatterns());
      if (code !== undefined) fields.findLast(({isExpecting}) => isExpecting)?.onCode(code);
    } catch {
      if ((fields.at(-1)?.starts ?? 0) >= MOST_STARTS) break;
    }
  }
  isReading = false;
};

/** Calls `onCode` with the codes of the bank's messages, once they are expected and until `stop` is called. */
export const waitForSmsCodes = (onCode: (code: string) => void): SmsCodes => {
  const field: WaitingField = {onCode, starts: 0, isExpecting: false};
  const withoutField = () => fields.filter(other => other !== field);
  fields = [...fields, field];
  void readMessages();
  const prefer = () => {
    fields = [...withoutField(), field];
  };
  return {
    expect: () => {
      field.isExpecting = true;
      prefer();
    },
    prefer,
    stop: () => {
      fields = withoutField();
      if (fields.length === 0) smsCapture.stop();
    },
  };
};
