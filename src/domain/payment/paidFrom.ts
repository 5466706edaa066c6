import type {PaymentInfo} from './PaymentInfo';

/** A card or a deposit, and its number: what a receipt says of a payment. */
export interface PaidFrom {
  type: PaymentInfo['paymentSource'];
  value: string;
}

export const paidFrom = (payment: PaymentInfo): PaidFrom => ({
  type: payment.paymentSource,
  value: payment.paymentSource === 'CARD' ? payment.pan : payment.depositNumber,
});

/** The source if all of them are the same, otherwise undefined. */
export const sameSource = (sources: readonly (PaidFrom | undefined)[]): PaidFrom | undefined => {
  const [first] = sources;
  return sources.every(source => source?.type === first?.type && source?.value === first?.value)
    ? first
    : undefined;
};
