import type {ChequeReason} from './inquireCheque';

/** What the screens get that do something with a cheque. */
export interface ChequeFormProps {
  sayadId: string;
  reasons: readonly ChequeReason[];
  /** Returns to the screen where the customer started. */
  onDone: () => void;
}
