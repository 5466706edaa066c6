import type {FavouriteTransferItem} from '../../domain/transfers/favourites';
import type {TransferReceiptInfo} from '../../domain/transfers/receiptInfo';
import type {DestinationKind} from '../../domain/transfers/types';

interface PlannedAmount {
  /** In digits, without separators. */
  amount: string;
  currency: string;
  /** The transfers that the customer has saved, as far as they are loaded. */
  favouriteTransfers: readonly FavouriteTransferItem[];
}

/** What the destination step is opened with. */
export type DestinationStepInputs = PlannedAmount;

/** What the source step is opened with: how much, and to whom. */
export interface SourceStepInputs extends PlannedAmount {
  destinationType: DestinationKind;
  /** A card number, a deposit number or an IBAN. */
  destination: string;
  /** Each is the text for "unknown" where the bank didn't name the owner. */
  destinationOwnerFirstName: string;
  destinationOwnerLastName: string;
  destinationOwnerFullName: string;
  /** The name of the bank. */
  destinationBank: string;
  /** A transfer from deposit to deposit costs something. */
  isCommissionEnabled: boolean;
  /** The customer has chosen one of their own accounts. */
  isOwn?: boolean;
}

export interface ReceiptInputs extends Pick<PlannedAmount, 'favouriteTransfers'> {
  receiptInfo: TransferReceiptInfo;
  isOwn?: boolean;
}
