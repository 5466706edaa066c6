import type {Payments} from '../Payments';
import {transferKinds} from './kinds';

/** When the banks exchange their ACH transfers, as hours and minutes of each day. */
const CYCLES: readonly [hours: number, minutes: number][] = [
  [3, 45],
  [10, 45],
  [13, 45],
  [18, 45],
];

const ACH = transferKinds.depositToIbanAch.service;

/** The first cycle after a time. */
export const nextCycle = (time: number): number => {
  const today = CYCLES.map(([hours, minutes]) => new Date(time).setHours(hours, minutes, 0, 0));
  const [first = time] = today;
  return today.find(cycle => cycle > time) ?? new Date(first).setDate(new Date(first).getDate() + 1);
};

/** Carries out the transfers whose cycle has come. */
export const runAchCycles = (payments: Payments, now = Date.now()): void => {
  for (const payment of payments.all)
    if (payment.service === ACH && payment.state === 'WAITING' && nextCycle(payment.date) <= now)
      payments.carryOut(payment);
};
