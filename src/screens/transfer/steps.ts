import type {PaymentDraft} from '../../components/payment/paymentDraft';
import type {Draft} from '../../core/Form';
import type {KeptDraft} from '../../core/KeptDraft';
import type {FavouriteTransferItem} from '../../domain/transfers/favourites';
import type {TransferReceiptInfo} from '../../domain/transfers/receiptInfo';
import type {DestinationKind, SourceKind, TransferType} from '../../domain/transfers/types';

/** The names of an IBAN's owner, where the bank doesn't know them. */
export interface OwnerNames {
  firstName: string;
  lastName: string;
}

/** What the money comes from, and how it goes. */
export interface SourceChoice {
  /** The kind in view. In a draft only one that the customer has chosen: the usual one depends on the transfer. */
  kind?: SourceKind;
  /** The number of the card in front. */
  card?: string;
  /** The number of the deposit in front. */
  deposit?: string;
  /** The chosen way to another bank. It may be none of those that can carry this amount. */
  rail?: TransferType;
}

/** What was typed and chosen after the destination, for whoever goes back to correct something and on again. */
export interface TransferDrafts {
  owner: KeptDraft<OwnerNames>;
  /** The same whoever gets the money. */
  source: Draft<SourceChoice>;
  payment: PaymentDraft;
}

interface PlannedAmount {
  /** In digits, without separators. */
  amount: string;
  currency: string;
  /** The customer's saved transfers; absent if they aren't loaded yet. */
  favouriteTransfers?: readonly FavouriteTransferItem[];
  drafts: TransferDrafts;
}

/** What stands in the field for destinations of its kind. */
export interface TypedDestination {
  kind: DestinationKind;
  /** Absent if it was copied: whoever comes back may have copied the right one meanwhile. */
  number?: string;
}

/** Properties of the destination step. */
export interface DestinationStepInputs extends PlannedAmount {
  /** What the customer typed before they went back to the amount. */
  typed?: TypedDestination;
  /** Called with what is typed, and with an empty number when a destination was chosen from the list. */
  onTyped: (typed: TypedDestination) => void;
}

/** Properties of the source step. */
export interface SourceStepInputs extends PlannedAmount {
  destinationType: DestinationKind;
  /** A card number, a deposit number or an IBAN. */
  destination: string;
  /** These three hold the text for "unknown" if the bank didn't name the owner. */
  destinationOwnerFirstName: string;
  destinationOwnerLastName: string;
  destinationOwnerFullName: string;
  /** The name of the bank. */
  destinationBank: string;
  /** True if a transfer from deposit to deposit has a fee. */
  isCommissionEnabled: boolean;
  /** The destination is one of the customer's own accounts. */
  isOwn?: boolean;
}

export interface ReceiptInputs extends Pick<PlannedAmount, 'favouriteTransfers'> {
  receiptInfo: TransferReceiptInfo;
  isOwn?: boolean;
}
