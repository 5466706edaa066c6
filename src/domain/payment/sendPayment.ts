import {bankNow} from '../../server/bankClock';
import {ServiceError} from '../../server/ServiceError';
import {SigningFailure} from '../signing/SigningFailure';
import {paidFrom, type PaidFrom} from './paidFrom';
import type {PaymentInfo} from './PaymentInfo';
import {rememberExpiry} from './rememberExpiry';
import {rememberReceiptOpened} from './unreadReceipt';

/** The payment was certainly not made. */
export const isRefusal = (error: unknown): boolean =>
  error instanceof SigningFailure || (error instanceof ServiceError && !error.isOutcomeUnknown);

interface Paid<Answer> {
  answer: Answer;
  source: PaidFrom;
  /** In milliseconds since 1970. */
  date: number;
}

/** Sends a payment, and adds to the answer what its receipt says besides. Open that receipt afterwards. */
export const sendPayment = async <Answer>(
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Paid<Answer>> => {
  const answer = await send();
  rememberExpiry(payment);
  rememberReceiptOpened();
  return {answer, source: paidFrom(payment), date: bankNow().getTime()};
};
