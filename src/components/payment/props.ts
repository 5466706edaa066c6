import type {FailureTexts} from '../../core/tellOutcome';
import type {OpenModal} from '../../core/overlays/modalOptions';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import type {GivenSource, PaymentOptions, TransactionType} from '../../domain/payment/PaymentOptions';
import type {SeenIn} from '../../i18n/keys';
import type {Amount} from '../../server/values';
import type {PaymentDraft} from './paymentDraft';

interface PaymentCourse extends PaymentOptions {
  /** Undefined if no deposit can pay, or the bank never wants a code by SMS for it. */
  transactionType: TransactionType | undefined;
  /** Where the reasons of a refusal have their texts. */
  texts?: FailureTexts;
  /**
   * Runs when the customer goes on from a card or deposit; the deposit is absent when a card pays. Ask the bank here for
   * what depends on the source, and return it: it takes the place of what the sheet was opened with. The sheet shows the
   * waiting, and can be left meanwhile. It doesn't run while a payment may have been made, unless `bankRefusesRepeat`.
   */
  beforeContinuePromiseCall?: (
    source: 'CARD' | 'DEPOSIT',
    deposit?: DepositItem,
    amount?: Amount,
  ) => Promise<Partial<PaymentOptions>>;
  /**
   * Runs when the sheet has gone on with what `beforeContinuePromiseCall` has returned. Open an alert about it here:
   * whoever has turned to another card or deposit meanwhile mustn't read it.
   */
  onContinue?: (options: Partial<PaymentOptions>) => void;
  /**
   * The bank refuses to be paid twice for this, as for a bill: after a payment without an answer, the customer may try
   * another source.
   */
  bankRefusesRepeat?: boolean;
  /**
   * Keeps the card or deposit in front, the notes and the payment ID for whoever closes the sheet to correct something, and
   * opens it again. Make it where that is corrected, in the question or screen below the sheet: another deposit would pay
   * otherwise.
   */
  paymentDraft: PaymentDraft;
  /** Whether the header names the card or deposit that pays; it does when absent. */
  showSourceInfoHeader?: boolean;
}

/**
 * What the promise of `onDoPayment` gives when nothing was paid now, because it was paid before, and a page says so: the
 * sheet closes, and an earlier payment stays in doubt.
 */
export type PaidBefore = 'paidBefore';

export type PaymentModalProps = PaymentCourse &
  GivenSource & {
    /**
     * Pays, and opens the receipt. The sheet waits for the promise that it returns: meanwhile nothing is sent again and
     * the sheet stays; then it closes, or says what went wrong.
     *
     * An opener that says itself what went wrong, with `showError`, keeps the sheet open. One that returns no promise
     * ends the waiting itself: with `hide`, `showError` or `hideLoading`.
     *
     * `earlier` is there if an equal payment before has an unknown outcome: it is the list that shows it. A bank that now
     * says "paid before" may mean that one, or somebody else's.
     */
    onDoPayment: (payment: PaymentInfo, earlier?: SeenIn) => Promise<PaidBefore | void> | void;
    /** No answer came: it may have been paid. */
    onUnheard?: () => void;
    /** The sheet has gone. Something may have been paid in it, also when no answer came. */
    onClose?: () => void;
  };

/** What each step of an open sheet knows. */
export interface PaymentStepProps {
  payment: PaymentCourse;
  /** `PaymentModal.pay`: ends when the payment has. */
  pay: (payment: PaymentInfo) => Promise<void>;
  sheet: OpenModal;
  /** To be read before the customer pays: the bank hasn't said what became of a payment before. */
  warning?: string;
  /** Absent where there is nothing to go back to. */
  onBack?: () => void;
}
