import {toJalaali} from 'jalaali-js';
import type {PaymentClientType} from '../src/server/services/reportItems';
import type {Owner} from './Customer';
import {withdrawable, type Account, type Booking, type Ledger} from './ledger';
import {Refusal} from './Refusal';
import {words} from './words';

/** What somebody wants to be paid. */
export interface PaymentOrder extends Omit<Booking, 'date'> {
  /** The kind of a transfer, or another of the bank's services. */
  service: string;
  /** As the customer has named them: a card, a deposit, an IBAN … */
  source: string;
  destination: string;
  /** What the bank takes for it, beside the amount. */
  fee?: number;
  /** Whoever gets it, as far as the bank knows. */
  receiver?: Owner;
  /** Where it was ordered; absent for the mobile bank. */
  channel?: PaymentClientType;
  /** The serial number of the standing order that it belongs to. */
  serial?: string;
}

export interface Payment extends PaymentOrder {
  reference: string;
  date: number;
  /** While it is WAITING, its money is held in the deposit. */
  state: 'WAITING' | 'DONE' | 'CALLED_OFF' | 'FAILED';
}

const FIRST_REFERENCE = 140_500_100_001;
/** The limit of a month is this many times the limit of a day. */
const DAYS_OF_A_MONTH = 10;

const feeTitle = words('کارمزد', 'Commission');

const monthOf = (time: number): string => {
  const {jy, jm} = toJalaali(new Date(time));
  return `${jy}/${jm}`;
};
const dayOf = (time: number): string => new Date(time).toDateString();

export const isToOwn = ({from, to}: Pick<Booking, 'from' | 'to'>): boolean =>
  from.holder !== undefined && from.holder.customer === to.holder?.customer;

/** The most that may go to others from each of a customer's deposits. */
export const limitsOf = ({dailyLimit}: {dailyLimit: number}) => ({
  day: dailyLimit,
  month: dailyLimit * DAYS_OF_A_MONTH,
});

/** Everything that customers pay goes through here, and is remembered. */
export class Payments {
  /** Payments since the sandbox was started. Only these count towards the limits. */
  readonly all: Payment[] = [];

  constructor(
    private readonly ledger: Ledger,
    private readonly past: readonly Payment[] = [],
  ) {}

  /** Also the payments from before the start, the newest first. */
  get ever(): Payment[] {
    return [...this.past, ...this.all].reverse();
  }

  /** Refuses what `pay` would refuse. */
  check(order: PaymentOrder): void {
    const {from, units, fee = 0} = order;
    this.ledger.check(order);
    if (from.holder && units + fee > withdrawable(from))
      throw new Refusal('insufficient_fund_for_commission_error');
    this.checkLimits(order);
  }

  /** The amount and the fee move together, or nothing does. */
  pay(order: PaymentOrder): Payment {
    this.check(order);
    this.ledger.book(...this.bookingsOf(order));
    return this.remember(order, 'DONE');
  }

  /** Keeps the money back until the payment is carried out or called off. */
  promise(order: PaymentOrder): Payment {
    this.check(order);
    this.ledger.hold(order.from, order.units + (order.fee ?? 0));
    return this.remember(order, 'WAITING');
  }

  /** Carries out a waiting payment. It becomes FAILED when one of the accounts was closed or blocked meanwhile. */
  carryOut(payment: Payment): void {
    this.release(payment);
    try {
      this.ledger.book(...this.bookingsOf(payment));
      payment.state = 'DONE';
    } catch (refusal) {
      if (!(refusal instanceof Refusal)) throw refusal;
      payment.state = 'FAILED';
    }
  }

  callOff(payment: Payment): void {
    this.release(payment);
    payment.state = 'CALLED_OFF';
  }

  private release({state, from, units, fee = 0}: Payment): void {
    if (state !== 'WAITING') throw new Refusal('Improper_transaction_state_error');
    this.ledger.release(from, units + fee);
  }

  private bookingsOf({from, to, units, fee = 0, text, textForReceiver}: PaymentOrder): Booking[] {
    const payment = {from, to, units, text, textForReceiver};
    if (fee === 0) return [payment];
    const textOfFee = {title: feeTitle, description: text.title};
    return [payment, {from, to: this.ledger.own.fees[from.currency], units: fee, text: textOfFee}];
  }

  private checkLimits({from, to, units}: PaymentOrder): void {
    if (!from.holder || isToOwn({from, to})) return;
    const {day, month} = limitsOf(from.holder.customer);
    if (units + this.spent(from, dayOf) > day) throw new Refusal('transfer_max_daily_amount_error');
    if (units + this.spent(from, monthOf) > month) throw new Refusal('transfer_max_monthly_amount_error');
  }

  /** What has gone to others today, or in this month. */
  private spent(from: Account, periodOf: (time: number) => string): number {
    const now = periodOf(Date.now());
    return this.all
      .filter(payment => payment.from === from && !isToOwn(payment) && periodOf(payment.date) === now)
      .filter(({state}) => state === 'DONE' || state === 'WAITING')
      .reduce((sum, {units}) => sum + units, 0);
  }

  private remember(order: PaymentOrder, state: Payment['state']): Payment {
    const reference = String(FIRST_REFERENCE + this.all.length);
    const payment = {...order, reference, date: Date.now(), state};
    this.all.push(payment);
    return payment;
  }
}
