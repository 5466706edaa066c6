import {ServiceError, errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {SigningFailure} from '../signing/SigningFailure';
import {paidFrom, sameSource, type PaidFrom} from './paidFrom';
import type {PaymentInfo} from './PaymentInfo';
import {receiptOpens} from './unreadReceipt';

/**
 * Identifies what is paid for. A text for what nobody pays twice, such as a bill: it counts until the logout.
 * Otherwise an object that exists for this payment only, such as its preview, because the customer may want to pay the
 * same again later.
 */
type Purpose = string | object;

interface Attempt {
  source: PaidFrom;
  /** In milliseconds since 1970. */
  date: number;
}

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** Payments with an unknown outcome. */
    unheardPayments: ReadonlyMap<Purpose, readonly Attempt[]>;
  }
}

/** What is known of a payment that was made before. */
export interface EarlierPayment {
  /** Absent if several cards or deposits were tried. */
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

/**
 * The earlier payment with an unknown outcome, if there is one. If the bank now says "paid before", that payment was
 * successful.
 */
export const unheardPaymentFor = (purpose: Purpose): EarlierPayment | undefined => {
  const attempts = attemptsFor(purpose);
  return attempts[0] && {source: sameSource(attempts.map(({source}) => source)), date: attempts[0].date};
};

/** Call when these are certainly paid and the receipt opens: forgets their attempts with an unknown outcome. */
export const settle = (purposes: readonly Purpose[]): void => {
  keep(purposes, () => []);
  receiptOpens();
};

const isRefusal = (error: unknown): boolean =>
  error instanceof SigningFailure || (error instanceof ServiceError && !error.isOutcomeUnknown);

/**
 * Sends a payment. If its outcome is unknown, remembers the attempt for each of the purposes; see `unheardPaymentFor`.
 */
export const payFor = async <Answer>(
  purposes: readonly Purpose[],
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const attempt = {source: paidFrom(payment), date: Date.now()};
  try {
    return await send();
  } catch (error) {
    // Everything but a refusal counts as unknown: the app itself may fail after the bank has paid.
    if (!isRefusal(error)) keep(purposes, purpose => [...attemptsFor(purpose), attempt]);
    throw error;
  }
};

/** The bank's error keys for "paid before". */
const PAID_BEFORE = ['DuplicateTransactionException', 'duplicate_entity_error'];

/** Without `answer`, the bank has only confirmed that an earlier payment was made. */
type Paid<Answer> =
  {answer: Answer; source: PaidFrom; date?: undefined} | ({answer?: undefined} & EarlierPayment);

/**
 * Pays for one thing. If the bank says "paid before" after an attempt with an unknown outcome, returns that payment.
 * Open the receipt afterwards.
 */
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
