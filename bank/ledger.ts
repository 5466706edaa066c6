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
  currency: Currency;
  /** Kept back: it can't be withdrawn. */
  blocked: number;
  /** The most that may leave on one day. */
  dailyLimit: number;
  total: number;
  /** The oldest first. */
  movements: Movement[];
}

export interface Payment {
  from: string;
  to: string;
  units: number;
  date?: number;
  text: MovementText;
  /** What the receiver reads, when it isn't the same. */
  textForReceiver?: MovementText;
}

/** Cash, shops, other banks: where money comes from and goes to beyond this bank's own accounts. */
export const OUTSIDE: Record<Currency, string> = {IRR: 'outside-IRR', EUR: 'outside-EUR'};

const sameDay = (one: number, other: number) =>
  new Date(one).toDateString() === new Date(other).toDateString();

/** Every account and every movement of money. What leaves one account arrives in another. */
export class Ledger {
  private readonly accounts = new Map<string, Account>();
  private latestId = 0;

  constructor() {
    for (const [currency, number] of Object.entries(OUTSIDE) as [Currency, string][])
      this.open(number, {currency, dailyLimit: Infinity});
  }

  open(
    number: string,
    {blocked = 0, ...account}: Pick<Account, 'currency' | 'dailyLimit'> & Partial<Account>,
  ): void {
    this.accounts.set(number, {...account, blocked, total: 0, movements: []});
  }

  get(number: string): Account {
    const account = this.accounts.get(number);
    if (!account) throw new Refusal('InvalidAccountId');
    return account;
  }

  withdrawable(number: string): number {
    const {total, blocked} = this.get(number);
    return Math.max(total - blocked, 0);
  }

  /** Refuses what the account doesn't hold or may not spend; then nothing has moved. */
  pay({from, to, units, date = Date.now(), text, textForReceiver = text}: Payment): Movement {
    const [payer, receiver] = [this.get(from), this.get(to)];
    if (
      !Number.isSafeInteger(units) ||
      units <= 0 ||
      payer === receiver ||
      payer.currency !== receiver.currency
    )
      throw new Refusal('invalid_amount_error');
    if (from !== OUTSIDE[payer.currency]) {
      if (units > this.withdrawable(from)) throw new Refusal('insufficient_funds_error');
      if (this.spentOn(date, payer) + units > payer.dailyLimit)
        throw new Refusal('transfer_max_daily_amount_error');
    }
    this.book(receiver, units, date, textForReceiver);
    return this.book(payer, -units, date, text);
  }

  private spentOn(day: number, {movements}: Account): number {
    let spent = 0;
    for (let index = movements.length - 1; index >= 0; index--) {
      const {date, units} = movements[index]!;
      if (!sameDay(date, day)) break;
      if (units < 0) spent -= units;
    }
    return spent;
  }

  private book(account: Account, units: number, date: number, text: MovementText): Movement {
    const movement = {...text, id: ++this.latestId, date, units};
    account.total += units;
    account.movements.push(movement);
    return movement;
  }
}
