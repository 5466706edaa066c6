import type {Draft} from '../../core/Form';
import {isReasonTyped} from '../../domain/payment/depositPayment';
import {receiverOf} from '../../domain/payment/doubts';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import type {AccountTab} from '../accounts/SearchUtils';

/** What the customer types about a payment, beside what proves that it is theirs. */
export interface PaymentDetails {
  payId: string;
  reason: string;
  sourceComment: string;
  destinationComment: string;
}

/** What the customer has chosen and typed in a payment's sheet, except secrets. Nothing at first: `{}`. */
export interface PaymentDraft extends Draft<Partial<PaymentDetails>> {
  /** Who gets what was typed to read. */
  receiver?: number | string;
  tab?: AccountTab;
  /** The numbers of the card and of the deposit in front. */
  inFront?: Partial<Record<AccountTab, string>>;
}

/** Notes and payment ID are for one receiver; the card or deposit stays in front, whoever is paid from it. */
export const openFor = (payment: PaymentOptions, draft: PaymentDraft): void => {
  const receiver = receiverOf(payment);
  if (draft.receiver !== receiver) draft.typed = undefined;
  draft.receiver = receiver;
};

export const keepInFront = (draft: PaymentDraft, tab: AccountTab, number: string): void => {
  draft.inFront = {...draft.inFront, [tab]: number};
};

export const keepTab = (draft: PaymentDraft, tab: AccountTab): void => {
  draft.tab = tab;
};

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

export const typedBefore = (payment: PaymentOptions, draft: PaymentDraft): Partial<PaymentDetails> =>
  askedFor(payment, draft.typed ?? {});

/** What another card or deposit isn't asked for stays in the draft. */
export const keepTyped = (
  payment: PaymentOptions,
  draft: PaymentDraft,
  answers: Partial<PaymentDetails>,
): void => {
  draft.typed = {...draft.typed, ...askedFor(payment, answers)};
};
