import type {UpdateInfo} from '../src/server/UpdateInfo';
import {CashOrders} from './CashOrders';
import {ChequeRegister} from './ChequeRegister';
import {Customers} from './customers';
import {earlierCashOrders} from './data/cashOrders';
import {issueDigitalCheques} from './data/digitalCheques';
import type {Approval} from './approvals/Approval';
import {createApprovals} from './data/approvals';
import {beginProcesses} from './data/begunProcesses';
import {openAccounts} from './data/openAccounts';
import {OWN_BANKS, type BankCodes, type OwnBank} from './data/ownBanks';
import {Generators} from './Generators';
import {Ledger} from './ledger';
import {Lockout} from './Lockout';
import {Payments} from './Payments';
import {Previews} from './Previews';
import {Runs} from './processes/Runs';
import {Pushes} from './Pushes';
import {Sessions} from './sessions';
import {Signing} from './signing/Signing';
import {Tickets} from './Tickets';
import {WidgetStore} from './WidgetStore';
import type {Words} from './words';

export type Trouble = 'none' | 'nonsense' | 'silence';

/** The outcome ordered through /sandbox for the next request whose path contains `call`. */
export interface PlannedCall {
  call: string;
  /**
   * "answerLost": carried out, but the connection breaks. "sessionExpired": the session ends first. A key: refused, or
   * carried out all the same if `isDone` is true, as by a server that fails afterwards.
   */
  outcome:
    'answerLost' | 'sessionExpired' | {key: string; reason?: string; status?: number; isDone?: boolean};
}

export interface Sms {
  to: string;
  text: string;
}

/** The customer whose phone has a push token, and the topics that it has subscribed to. */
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
  customers!: Customers;
  ledger!: Ledger;
  payments!: Payments;
  cashOrders!: CashOrders;
  chequeRegister!: ChequeRegister;
  runs!: Runs;
  approvals!: Approval[];
  readonly sessions = new Sessions();
  readonly tickets = new Tickets();
  readonly generators = new Generators();
  readonly previews = new Previews();
  readonly lockout = new Lockout();
  readonly signing = new Signing();
  readonly pushes = new Pushes();
  readonly widgetStore = new WidgetStore();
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
  /** HTML that replaces the terms in `data/agreement.ts`; an empty text when there are no terms to accept. */
  agreement: string | undefined;
  /** Whether customers type the code that activates a generator, or press a link with it. */
  ticketMethod: 'INPUT' | 'LINK' = 'INPUT';
  /** What the configuration says in place of `data/configuration.ts`. */
  settings: Record<string, unknown> = {};
  /** Permissions that nobody has. */
  withheld: string[] = [];
  /** The bank's message to all its customers. */
  note: Words | undefined;
  /** Called with each request that the sandbox doesn't understand: either the app or the sandbox is wrong. */
  onMisfit: (what: string) => void = () => undefined;
  /** Whether texts are sent without quotes, and "OK" where there is nothing to say. */
  sendsPlainTexts = false;
  trouble: Trouble = 'none';
  delay = 0;
  next: PlannedCall | undefined;

  build!: OwnBank;
  codes!: BankCodes;

  constructor(build: OwnBank) {
    this.serve(build);
  }

  /** The outcome ordered for this request, if there is one. It is given once. */
  takePlanned(path: string): PlannedCall['outcome'] | undefined {
    if (!this.next || !path.includes(this.next.call)) return undefined;
    const {outcome} = this.next;
    this.next = undefined;
    return outcome;
  }

  /** Starts anew as the bank of this build, whose card numbers and IBANs begin with its own codes. */
  serve(build: OwnBank): void {
    if (this.build === build) return;
    this.build = build;
    this.codes = OWN_BANKS[build];
    this.customers = new Customers(this.codes);
    this.ledger = new Ledger();
    this.payments = new Payments(this.ledger, openAccounts(this.ledger, this.customers.all));
    this.cashOrders = new CashOrders(this.payments, earlierCashOrders(this.ledger));
    this.chequeRegister = new ChequeRegister(this.customers);
    issueDigitalCheques(
      this.chequeRegister,
      this.customers.all.filter(({chequeBooks}) => chequeBooks),
    );
    this.runs = new Runs();
    beginProcesses(this.runs, this.customers);
    this.approvals = createApprovals(this.customers);
  }
}
