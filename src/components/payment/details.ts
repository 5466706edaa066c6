import type {Draft} from '../../core/Form';
import {isReasonTyped} from '../../domain/payment/depositPayment';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';

/** What the customer types about a payment, beside what proves that it is theirs. */
export interface PaymentDetails {
  payId: string;
  reason: string;
  sourceComment: string;
  destinationComment: string;
}

/** Of these, what this payment asks for: the customer sees everything that goes to the bank. */
const askedFor = (payment: PaymentOptions, answers: Partial<PaymentDetails>): Partial<PaymentDetails> => {
  const isAsked: Record<string, unknown> = {
    payId: payment.payIdStatus,
    reason: isReasonTyped(payment),
    sourceComment: payment.showSourceComment,
    destinationComment: payment.showDestinationComment,
  };
  return Object.fromEntries(Object.entries(answers).filter(([name]) => isAsked[name]));
};

export const typedBefore = (
  payment: PaymentOptions,
  draft: Draft<Partial<PaymentDetails>>,
): Partial<PaymentDetails> => askedFor(payment, draft.typed ?? {});

/** What another card or deposit isn't asked for stays in the draft. */
export const keepTyped = (
  payment: PaymentOptions,
  draft: Draft<Partial<PaymentDetails>>,
  answers: Partial<PaymentDetails>,
): void => {
  draft.typed = {...draft.typed, ...askedFor(payment, answers)};
};
