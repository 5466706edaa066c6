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
