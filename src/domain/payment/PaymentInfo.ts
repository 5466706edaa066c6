import type {ConstraintsValues} from '../../server/services/secondFactors';
import type {TransferReason} from '../../server/services/transferInformation';
import type {Amount} from '../../server/values';

interface Payment {
  /** The values that the payment sheet was opened with. */
  amount?: Amount;
  twoPhaseReferenceCode?: string;
  /** Empty when it wasn't asked for. */
  payId: string;
  /** The answers to what the bank demands, when there are any. */
  constraints?: ConstraintsValues;
}

/** A payment from a card, with what only its owner knows. */
export interface CardPaymentInfo extends Payment {
  paymentSource: 'CARD';
  pan: string;
  pin: string;
  /** These three only where the bank asks for them; month and year have two digits. */
  cvv2?: string;
  expireMonth?: string;
  expireYear?: string;
  /** The customer number, if the card is the customer's own. */
  cif?: string;
}

export interface DepositPaymentInfo extends Payment {
  paymentSource: 'DEPOSIT';
  depositNumber: string;
  sourceComment?: string;
  destinationComment?: string;
  reason?: TransferReason;
}

/** What the payment sheet passes to the screen that opened it. Don't store it: it contains passwords. */
export type PaymentInfo = CardPaymentInfo | DepositPaymentInfo;
