import type {UpdateInfo} from '../src/server/UpdateInfo';
import {Customers} from './customers';
import {openAccounts} from './data/openAccounts';
import {Ledger} from './ledger';
import {Lockout} from './Lockout';
import {Pushes} from './Pushes';
import {Sessions} from './sessions';
import {Signing} from './signing/Signing';
import {Tickets} from './Tickets';
import type {Words} from './words';

export type Trouble = 'none' | 'nonsense' | 'silence';

export interface Sms {
  to: string;
  text: string;
}

/** Whose phone a push token leads to, and what else it wants to hear of. */
export interface PushToken {
  cif: string;
  topics: string[];
}

export interface CrashReport {
  /** The number of the customer who used the app last; "general" when nobody did. */
  userId: string;
  fileName: string;
  text: string;
}

/** Everything one sandbox bank knows: it begins anew with each start. */
export class Bank {
  readonly sessions = new Sessions();
  readonly customers = new Customers();
  readonly ledger = new Ledger();
  readonly tickets = new Tickets();
  readonly lockout = new Lockout();
  readonly signing = new Signing();
  readonly pushes = new Pushes();
  readonly pushTokens = new Map<string, PushToken>();
  readonly sentMessages: Sms[] = [];
  /** Every request in the order it came, as "GET login/session". */
  readonly requests: string[] = [];
  readonly crashReports: CrashReport[] = [];
  /** Sent with the answer to each new session. */
  update: UpdateInfo | undefined;
  /** Who has signed the package of the new version. */
  packageSigner = 'sandbox';
  /** Translation overrides by locale. */
  wordings: Record<string, Record<string, string>> = {};
  /** HTML that takes the place of the terms that customers accept; an empty text when there are none. */
  agreement: string | undefined;
  /** What it has to tell all its customers. */
  note: Words | undefined;
  trouble: Trouble = 'none';
  delay = 0;

  constructor() {
    openAccounts(this.ledger, this.customers.all);
  }
}
