import {ServiceError, errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {SigningFailure} from '../signing/SigningFailure';
import {paidFrom, sameSource, type PaidFrom} from './paidFrom';
import type {PaymentInfo} from './PaymentInfo';
import {receiptOpens} from './unreadReceipt';

/**
 * What is paid for. A name where nobody pays twice, as for a bill: it holds until the logout. Otherwise the order in the
 * open sheet, or its preview: the customer may want the same again later.
 */
type Purpose = string | object;

interface Attempt {
  source: PaidFrom;
  /** In milliseconds since 1970. */
  date: number;
}

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** Payments that the bank hasn't answered. */
    unheardPayments: ReadonlyMap<Purpose, readonly Attempt[]>;
  }
}

/** A payment that was made before, as far as it is known. */
export interface EarlierPayment {
  /** Absent when several have tried. */
  source?: PaidFrom;
  date: number;
}

const attemptsFor = (purpose: Purpose): readonly Attempt[] =>
  GlobalStore.get(KEYS.UNHEARD_PAYMENTS)?.get(purpose) ?? [];

const keep = (purposes: readonly Purpose[], next: (purpose: Purpose) => readonly Attempt[]): void => {
  const kept = GlobalStore.get(KEYS.UNHEARD_PAYMENTS) ?? [];
  const value = new Map([...kept, ...purposes.map(purpose => [purpose, next(purpose)] as const)]);
  GlobalStore.set({key: KEYS.UNHEARD_PAYMENTS, value});
};

/** When the bank says now that this was "paid before", a payment without an answer has paid it: this one. */
export const unheardPaymentFor = (purpose: Purpose): EarlierPayment | undefined => {
  const attempts = attemptsFor(purpose);
  return attempts[0] && {source: sameSource(attempts.map(({source}) => source)), date: attempts[0].date};
};

/** They are paid for certain, and the customer learns it from the receipt that opens. */
export const settle = (purposes: readonly Purpose[]): void => {
  keep(purposes, () => []);
  receiptOpens();
};

const isRefusal = (error: unknown): boolean =>
  error instanceof SigningFailure || (error instanceof ServiceError && !error.isOutcomeUnknown);

/** Sends a payment. If no answer comes, that is kept with what it was for, wherever the customer pays for it again. */
export const payFor = async <Answer>(
  purposes: readonly Purpose[],
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const attempt = {source: paidFrom(payment), date: Date.now()};
  try {
    return await send();
  } catch (error) {
    // The app itself may fail after the bank has paid.
    if (!isRefusal(error)) keep(purposes, purpose => [...attemptsFor(purpose), attempt]);
    throw error;
  }
};

/** The bank's words for "paid before". */
const PAID_BEFORE = ['DuplicateTransactionException', 'duplicate_entity_error'];

/** The bank's answer is absent where it has only said now that an earlier payment was made. */
type Paid<Answer> =
  {answer: Answer; source: PaidFrom; date?: undefined} | ({answer?: undefined} & EarlierPayment);

/** Pays for one thing, whose receipt opens then. */
export const payOnce = async <Answer>(
  purpose: Purpose,
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Paid<Answer>> => {
  const earlier = unheardPaymentFor(purpose);
  let paid: Paid<Answer>;
  try {
    paid = {answer: await payFor([purpose], payment, send), source: paidFrom(payment)};
  } catch (error) {
    if (!earlier || !PAID_BEFORE.includes(errorRecordOf(error).key)) throw error;
    paid = earlier;
  }
  settle([purpose]);
  return paid;
};
