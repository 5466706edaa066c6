import type {DepositStatus} from '../src/server/services/deposits';
import type {Customer, Deposit} from './Customer';
import type {Currency} from './money';
import {Refusal} from './Refusal';
import type {Words} from './words';

export interface MovementText {
  title: Words;
  description: Words;
  payId?: string;
}

/** One line of an account's statement. */
export interface Movement extends MovementText {
  id: number;
  date: number;
  /** In the currency's smallest unit; below zero when money left the account. */
  units: number;
  /** The customer's own. */
  note?: string;
}

export interface Account {
  /** The number of the deposit, or the name of one of the bank's own accounts. */
  readonly name: string;
  readonly currency: Currency;
  /** Whose money it is. The bank's own accounts have no holder, and may be overdrawn. */
  readonly holder?: {readonly customer: Customer; readonly deposit: Deposit};
  total: number;
  /** The part of the total that is reserved for waiting payments. */
  held: number;
  /** The oldest first. */
  readonly movements: Movement[];
}

/** Money on its way from one account to another. */
export interface Booking {
  from: Account;
  to: Account;
  units: number;
  date?: number;
  text: MovementText;
  /** What the receiver reads, when it isn't the same. */
  textForReceiver?: MovementText;
}

const PAYING: readonly DepositStatus[] = ['OPEN', 'POSITIVE_BLOCK'];
const RECEIVING: readonly DepositStatus[] = ['OPEN', 'NEGATIVE_BLOCK'];

const isIn = ({holder}: Account, statuses: readonly DepositStatus[]): boolean =>
  !holder || statuses.includes(holder.deposit.status);

const checkUnits = (units: number): void => {
  if (!Number.isSafeInteger(units) || units <= 0) throw new Refusal('invalid_amount_error');
};

export const withdrawable = ({total, held}: Account): number => Math.max(total - held, 0);

const emptyAccount = (name: string, currency: Currency, holder?: Account['holder']): Account => ({
  name,
  currency,
  holder,
  total: 0,
  held: 0,
  movements: [],
});

const ownAccounts = (name: string): Record<Currency, Account> => ({
  IRR: emptyAccount(name, 'IRR'),
  EUR: emptyAccount(`${name} EUR`, 'EUR'),
});

/** Every account and every movement of money. What leaves one account arrives in another. */
export class Ledger {
  private readonly deposits = new Map<string, Account>();
  /** The bank's own accounts. No request can name them. */
  readonly own = {
    /** Cash and shops. */
    outside: ownAccounts('outside'),
    /** What other banks have got, less what they have given. */
    clearing: ownAccounts('clearing'),
    /** What the bank has earned. */
    fees: ownAccounts('fees'),
    /** What customers have paid back of what the bank has lent them. */
    lent: ownAccounts('lent'),
  };
  private latestId = 0;

  open(customer: Customer, deposit: Deposit): void {
    this.deposits.set(deposit.number, emptyAccount(deposit.number, deposit.currency, {customer, deposit}));
  }

  /** The account of a customer's deposit. */
  get(depositNumber: string): Account {
    const account = this.deposits.get(depositNumber);
    if (!account) throw new Refusal('InvalidAccountId');
    return account;
  }

  get accounts(): Account[] {
    const own = Object.values(this.own).flatMap(accounts => Object.values(accounts));
    return [...this.deposits.values(), ...own];
  }

  /** Refuses the bookings unless all of them can be made. */
  check(...bookings: readonly Booking[]): void {
    for (const {from, to, units} of bookings) {
      checkUnits(units);
      if (from.holder && from === to) throw new Refusal('deposit_type_error', {reason: 'destination'});
      if (from.currency !== to.currency) throw new Refusal('invalid_currency_error');
      if (!isIn(to, RECEIVING)) throw new Refusal('illegal_deposit_state_error', {reason: 'destination'});
    }
    for (const payer of new Set(bookings.map(({from}) => from))) {
      const spent = bookings.filter(({from}) => from === payer).reduce((sum, {units}) => sum + units, 0);
      this.checkWithdrawal(payer, spent);
    }
  }

  /** All of them, or none when one is refused. */
  book(...bookings: readonly Booking[]): void {
    this.check(...bookings);
    for (const {from, to, units, date = Date.now(), text, textForReceiver = text} of bookings) {
      this.write(to, {...textForReceiver, date, units});
      this.write(from, {...text, date, units: -units});
    }
  }

  /** Reserves money for a later booking. `release` frees it. */
  hold(account: Account, units: number): void {
    checkUnits(units);
    this.checkWithdrawal(account, units);
    account.held += units;
  }

  release(account: Account, units: number): void {
    account.held -= units;
  }

  private checkWithdrawal(payer: Account, units: number): void {
    if (!isIn(payer, PAYING)) throw new Refusal('illegal_deposit_state_error', {reason: 'source'});
    if (payer.holder && units > withdrawable(payer)) throw new Refusal('insufficient_funds_error');
  }

  private write(account: Account, movement: Omit<Movement, 'id'>): void {
    account.total += movement.units;
    const latestBefore = account.movements.findLastIndex(({date}) => date <= movement.date);
    account.movements.splice(latestBefore + 1, 0, {...movement, id: ++this.latestId});
  }
}
