import type {FailureTexts} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import type {GivenSource, PaymentOptions} from '../../domain/payment/PaymentOptions';
import type {Amount} from '../../server/values';

interface PaymentCourse extends PaymentOptions {
  /** Where the reasons of a refusal have their texts. */
  texts?: FailureTexts;
  /**
   * The customer goes on from a source once this has succeeded, such as a preview that only now can be asked for: the
   * sheet follows the properties that the opener then gives it. The button shows the waiting by itself, and the
   * customer can leave meanwhile. The deposit is absent when a card pays.
   */
  beforeContinuePromiseCall?: (
    source: 'CARD' | 'DEPOSIT',
    deposit?: DepositItem,
    amount?: Amount,
  ) => Promise<unknown>;
  /** Whether the header names the card or deposit that pays; it does when absent. */
  showSourceInfoHeader?: boolean;
}

export type PaymentModalProps = PaymentCourse &
  GivenSource & {
    /**
     * Pays. The sheet waits for the promise that it returns: meanwhile nothing is sent again and the sheet stays; then
     * it closes, or says what went wrong. An opener that says so itself, with `showError`, keeps it open. One that
     * returns no promise ends the waiting itself: with `hide`, `showError` or `hideLoading`.
     */
    onDoPayment: (payment: PaymentInfo) => unknown;
    /** The sheet has gone. Something may have been paid in it, also when no answer came. */
    onClose?: () => void;
  };

/** What each step of an open sheet knows. */
export interface PaymentStepProps {
  payment: PaymentCourse & {
    /** Ends when the payment has. */
    onDoPayment: (payment: PaymentInfo) => Promise<void>;
  };
  sheet: OpenModal;
  /** To be read before the customer pays: the bank hasn't said what became of a payment before. */
  warning?: string;
  /** Sets the warning; a payment that has been made takes it away. */
  warn: (warning: string | undefined) => void;
  /** Absent where there is nothing to go back to. */
  onBack?: () => void;
}
