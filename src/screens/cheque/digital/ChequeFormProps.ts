import type {ChequeReason} from './inquireCheque';

/** What the screens get that do something with a cheque. */
export interface ChequeFormProps {
  sayadId: string;
  reasons: readonly ChequeReason[];
  /** Leads back to where the customer has begun. */
  onDone: () => void;
}
