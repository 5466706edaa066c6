import type {UpdateInfo} from '../src/server/UpdateInfo';
import {Sessions} from './sessions';

export type Trouble = 'none' | 'nonsense' | 'silence';

export interface Sms {
  to: string;
  text: string;
}

/** Everything one sandbox bank knows: it begins anew with each start. */
export class Bank {
  readonly sessions = new Sessions();
  readonly sentMessages: Sms[] = [];
  /** Every request in the order it came, as "GET login/session". */
  readonly requests: string[] = [];
  /** Sent with the answer to each new session. */
  update: UpdateInfo | undefined;
  /** Translation overrides by locale. */
  wordings: Record<string, Record<string, string>> = {};
  trouble: Trouble = 'none';
  delay = 0;
}
