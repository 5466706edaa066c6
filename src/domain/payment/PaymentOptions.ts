import type {PreviewConstraints} from '../../server/services/secondFactors';
import type {SeenIn} from '../../i18n/keys';
import type {SecondPasswordRequest} from '../../server/services/tickets';
import type {TransferReason} from '../../server/services/transferInformation';
import type {TransferPreview} from '../../server/services/transferPreviews';
import type {Amount} from '../../server/values';
import type {TRANSACTION_TYPE} from '../../store/constants/payments';
import type {CardItem} from '../accounts/CardItem';
import type {DepositItem} from '../accounts/DepositItem';

export type TransactionType = (typeof TRANSACTION_TYPE)[keyof typeof TRANSACTION_TYPE];

/** A card that is known by its number at least. */
export type PayingCard = Pick<CardItem, 'pan' | 'cif' | 'expireYear' | 'expireMonth'>;
export type PayingDeposit = Pick<DepositItem, 'depositNumber'>;

/**
 * The card or deposit that pays, if it is known before the sheet opens; only the kind, if the customer may choose among
 * those. Keep the last line last: then the compiler's errors name the property that is wrong.
 */
export type GivenSource =
  | {sourceType: 'CARD'; source?: PayingCard}
  | {sourceType: 'DEPOSIT'; source?: PayingDeposit}
  | {sourceType?: undefined; source?: undefined};

/** What is paid, and what the bank has said of it in a preview. */
export interface PaymentOptions
  extends
    PreviewConstraints,
    Partial<Pick<TransferPreview, 'currency' | 'commissionInfo' | 'payIdStatus' | 'twoPhaseReferenceCode'>>,
    Omit<SecondPasswordRequest, 'pan' | 'amount'> {
  /** Names what is paid, such as the loan, where a customer may have several: each step shows it. */
  subject?: string;
  /** In digits, without separators. */
  amount?: Amount;
  isTransfer?: boolean;
  /** The money goes to the customer's own account: the bank demands less then. */
  toOwnTransfer?: boolean;
  /** The list that shows what was paid, if it isn't the statement or a report of transfers. */
  seenIn?: SeenIn;

  // What follows concerns payments from a deposit. `doubts.ts` also recognises an equal payment by it, whatever pays.
  /** What is paid: a code by SMS is good for this alone. Without it, none can confirm the payment. */
  transactionType?: TransactionType;
  /** A card number, a deposit number or an IBAN. */
  destination?: string;
  destinationName?: string;
  billList?: readonly {billId: number | string}[];
  loanPayId?: number | string;
  mobileNumber?: string;
  dossierNumber?: number | string;
  showSourceComment?: boolean;
  showDestinationComment?: boolean;
  /** The customer chooses one of them, where the bank wants a reason. */
  transferReasons?: readonly TransferReason[];
  /** Sent to the bank without asking the customer. */
  predefinedTransferReason?: TransferReason;
}
