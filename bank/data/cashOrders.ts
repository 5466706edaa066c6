import type {CashOrder} from '../CashOrders';
import {DAY} from '../days';
import type {Ledger} from '../ledger';
import type {Payment} from '../Payments';
import {join, words} from '../words';
import {SALARY, SAVINGS} from './customers/sara';

export const cardlessCash = words('برداشت بدون کارت', 'Cardless cash');

const REZA = '09121530200';
const PARISA = '09127306418';

const STATES: Record<CashOrder['status'], Payment['state']> = {
  REGISTERED: 'WAITING',
  SUCCESSFUL: 'DONE',
  CANCELED: 'CALLED_OFF',
  EXPIRED: 'CALLED_OFF',
  REVERSED: 'CALLED_OFF',
};

/** In rials. The days are those since it was ordered. */
const EARLIER: [
  status: CashOrder['status'],
  days: number,
  title: string,
  units: number,
  deposit: string,
  receiver?: string,
][] = [
  ['REGISTERED', 0.3, 'پول توجیبی پریسا', 2_000_000, SALARY, PARISA],
  ['SUCCESSFUL', 4, 'خرید میوه', 1_500_000, SALARY],
  ['CANCELED', 9, 'کرایه تاکسی', 800_000, SALARY],
  ['EXPIRED', 13, 'هزینه سفر بابا', 5_000_000, SALARY, REZA],
  ['REVERSED', 21, 'خرید نان', 500_000, SAVINGS],
  ['SUCCESSFUL', 40, 'هدیه تولد', 3_000_000, SALARY, REZA],
];

/** Sara's. What was taken is in her statement, and what may still be taken is kept back. */
export const earlierCashOrders = (ledger: Ledger, now = Date.now()): CashOrder[] =>
  EARLIER.map(([status, days, title, units, deposit, receiver], place) => {
    const date = now - days * DAY;
    const payment: Payment = {
      service: 'CARDLESS_CASH',
      source: deposit,
      destination: receiver ?? deposit,
      from: ledger.get(deposit),
      to: ledger.own.outside.IRR,
      units,
      text: {title: cardlessCash, description: join(title)},
      reference: String(140_400_700_101 - place),
      date,
      state: STATES[status],
    };
    if (status === 'REGISTERED') ledger.hold(payment.from, units);
    if (status === 'SUCCESSFUL') ledger.book({...payment, date: date + DAY / 8});
    return {
      title,
      payment,
      receiver,
      code: String(482_911 + place),
      trace: String(30_718_254 + place),
      expires: date + DAY,
      status,
    };
  });
