import {bankNow} from '../../server/bankClock';
import {getCurrentLogin} from '../../server/currentLogin';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {SigningFailure} from '../signing/SigningFailure';
import {paidFrom, sameSource, type PaidFrom} from './paidFrom';
import type {PaymentInfo} from './PaymentInfo';
import {rememberExpiry} from './rememberExpiry';
import {rememberReceiptOpened} from './unreadReceipt';

interface Attempt {
  source: PaidFrom;
  /** In milliseconds since 1970. */
  date: number;
  /** Nobody else may learn from which card or deposit it was made. */
  login: object | undefined;
}

/** The attempts with an unknown outcome, by what they were to pay. */
const openAttempts = new WeakMap<object, readonly Attempt[]>();

/** What is known of a payment that was made before. */
interface EarlierPayment {
  /** Absent if several cards or deposits were tried. */
  source?: PaidFrom;
  /** Absent if there were several attempts: it isn't known which of them has reached the bank. */
  date?: number;
}

const attemptsFor = (order: object): readonly Attempt[] =>
  (openAttempts.get(order) ?? []).filter(({login}) => login === getCurrentLogin());

/** True if the order may have been paid: an attempt of this customer has an unknown outcome. */
export const mayBePaid = (order: object): boolean => attemptsFor(order).length > 0;

/** The payment was certainly not made. */
export const isRefusal = (error: unknown): boolean =>
  error instanceof SigningFailure || (error instanceof ServiceError && !error.isOutcomeUnknown);

/**
 * The bank's error key for a second payment after the same preview. Other keys say only that somebody has paid, perhaps
 * another person.
 */
const PAID_BEFORE = 'DuplicateTransactionException';

/** Without `answer`, the bank has only confirmed that an earlier payment was made. */
type Paid<Answer> =
  {answer: Answer; source: PaidFrom; date: number} | ({answer?: undefined} & EarlierPayment);

/**
 * Sends a payment. If the bank says "paid before" after an attempt with an unknown outcome, returns that payment. `order`
 * is an object that exists for this payment only, such as its preview, because the customer may want to pay the same
 * again later. Open the receipt afterwards.
 */
export const payOnce = async <Answer>(
  order: object,
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Paid<Answer>> => {
  const earlier = attemptsFor(order);
  const attempt: Attempt = {source: paidFrom(payment), date: bankNow().getTime(), login: getCurrentLogin()};
  let paid: Paid<Answer>;
  try {
    paid = {answer: await send(), source: attempt.source, date: bankNow().getTime()};
  } catch (error) {
    // Everything but a refusal counts as unknown: the app itself may fail after the bank has paid.
    if (!isRefusal(error)) openAttempts.set(order, [...earlier, attempt]);
    if (earlier.length === 0 || errorRecordOf(error).key !== PAID_BEFORE) throw error;
    paid = {
      source: sameSource(earlier.map(({source}) => source)),
      date: earlier.length === 1 ? earlier[0]?.date : undefined,
    };
  }
  openAttempts.delete(order);
  // Who was told only that it had been paid before may have mistyped it.
  if (paid.answer !== undefined) rememberExpiry(payment);
  rememberReceiptOpened();
  return paid;
};
