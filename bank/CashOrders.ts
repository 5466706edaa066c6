import {randomInt} from 'node:crypto';
import type {CardlessCashStatus} from '../src/server/services/cardlessCash';
import type {Customer} from './Customer';
import {DAY} from './days';
import type {Payment, PaymentOrder, Payments} from './Payments';
import {Refusal} from './Refusal';

/** Cash that somebody takes from a machine by a code. Until then its money is kept back in the deposit. */
export interface CashOrder {
  title: string;
  payment: Payment;
  /** The mobile number of whoever takes it; nothing when the customer does. */
  receiver?: string;
  /** What the cash machine asks for, beside the trace number. */
  code: string;
  trace: string;
  expires: number;
  status: CardlessCashStatus;
}

const digits = (count: number): string => String(randomInt(10 ** (count - 1), 10 ** count));

export class CashOrders {
  constructor(
    private readonly payments: Payments,
    readonly all: CashOrder[] = [],
  ) {}

  register(payment: PaymentOrder, {title, receiver}: Pick<CashOrder, 'title' | 'receiver'>): CashOrder {
    const order: CashOrder = {
      title,
      receiver,
      payment: this.payments.promise(payment),
      code: digits(6),
      trace: digits(8),
      expires: Date.now() + DAY,
      status: 'REGISTERED',
    };
    this.all.push(order);
    return order;
  }

  of(customer: Customer): CashOrder[] {
    return this.all.filter(({payment}) => payment.from.holder?.customer === customer);
  }

  /** An order whose cash can still be taken; refuses any other. */
  standing(customer: Customer, reference: string): CashOrder {
    const order = this.of(customer).find(({payment}) => payment.reference === reference);
    if (!order) throw new Refusal('entity_not_found_error');
    if (order.status !== 'REGISTERED') throw new Refusal('invalid_cardless_cash_status_error');
    return order;
  }

  cancel(customer: Customer, reference: string): void {
    this.giveBack(this.standing(customer, reference), 'CANCELED');
  }

  /** Gives back the money of orders that nobody has collected in time. */
  expire(now = Date.now()): void {
    for (const order of this.all)
      if (order.status === 'REGISTERED' && order.expires <= now) this.giveBack(order, 'EXPIRED');
  }

  private giveBack(order: CashOrder, status: CardlessCashStatus): void {
    this.payments.callOff(order.payment);
    order.status = status;
  }
}
