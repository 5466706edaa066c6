import {smsCapture} from '../../platform/smsCapture';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {fixPersianString} from '../../util/texts';

/** The first digits behind the first of the patterns that the message holds. */
export const findSmsCode = (message: string, patterns: readonly string[]): string | undefined => {
  const text = fixPersianString(message);
  const pattern = patterns.map(fixPersianString).find(known => known.trim() !== '' && text.includes(known));
  if (pattern === undefined) return undefined;
  return /[0-9]+/.exec(text.split(pattern)[1] ?? '')?.[0];
};

interface WaitingField {
  onCode: (code: string) => void;
  /** How often it has begun to wait for a message. */
  starts: number;
}

export interface SmsCodes {
  /** The next code is for this field: the customer has asked for it, or has turned to the field. */
  expect(): void;
  stop(): void;
}

/** After so many starts the next failure is the last: messages can't be read, or the customer doesn't want it. */
const MOST_STARTS = 5;

/** The phone hands each message out once, so all fields wait together; the last of these gets the code. */
let fields: readonly WaitingField[] = [];
let isReading = false;

const readMessages = async (): Promise<void> => {
  if (isReading) return;
  isReading = true;
  for (let field = fields.at(-1); field; field = fields.at(-1)) {
    field.starts++;
    try {
      const message = await smsCapture.read();
      const code = findSmsCode(message, GlobalStore.get(KEYS.OTP_SMS_PATTERNS_LIST) ?? []);
      if (code !== undefined) fields.at(-1)?.onCode(code);
    } catch {
      if ((fields.at(-1)?.starts ?? 0) >= MOST_STARTS) break;
    }
  }
  isReading = false;
};

/** Hands the codes of the bank's messages to a field, from now until it is stopped. */
export const waitForSmsCodes = (onCode: (code: string) => void): SmsCodes => {
  const field: WaitingField = {onCode, starts: 0};
  const withoutField = () => fields.filter(other => other !== field);
  fields = [...fields, field];
  void readMessages();
  return {
    expect: () => {
      fields = [...withoutField(), field];
    },
    stop: () => {
      fields = withoutField();
      if (fields.length === 0) smsCapture.stop();
    },
  };
};
