import {ServiceError} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {paidFrom, type PaidFrom} from './paidFrom';
import type {PaymentInfo} from './PaymentInfo';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** By what each was for. */
    unheardPayments: Readonly<Record<string, PaidFrom | undefined>>;
  }
}

/**
 * What has paid for it, if anything: a payment that the bank hasn't answered. When the bank says now that this was "paid
 * before", that one has paid it.
 */
export const unheardPaymentFor = (purpose: string): PaidFrom | undefined =>
  GlobalStore.get(KEYS.UNHEARD_PAYMENTS)?.[purpose];

const keep = (purposes: readonly string[], source?: PaidFrom): void => {
  const value = {...GlobalStore.get(KEYS.UNHEARD_PAYMENTS)};
  for (const purpose of purposes) value[purpose] = source;
  GlobalStore.set({key: KEYS.UNHEARD_PAYMENTS, value});
};

/** The customer has learned that it is paid. */
export const forgetUnheard = (purposes: readonly string[]): void => keep(purposes);

/** Sends a payment. If no answer comes, that is kept with what it was for, wherever the customer pays for it again. */
export const payFor = async <Answer>(
  purposes: readonly string[],
  payment: PaymentInfo,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  try {
    return await send();
  } catch (error) {
    // The app itself may fail after the bank has paid.
    if (!(error instanceof ServiceError) || error.isOutcomeUnknown) keep(purposes, paidFrom(payment));
    throw error;
  }
};
