import type {TransferReason} from '../../server/services/transferInformation';
import type {Amount, MoneySum, ServerDate} from '../../server/values';
import type {DestinationKind, SourceKind, TransferType} from './types';

/** A transfer that has been made, or taken by the bank to be made later. */
export interface TransferReceiptInfo {
  transferType: TransferType;
  source: string;
  sourceType: SourceKind;
  destination: string;
  destinationType: DestinationKind;
  destinationOwnerFullName: string;
  amount: Amount;
  currency: string;
  /** Absent if the bank has only confirmed later that the transfer was made. */
  referenceNumber?: string;
  commissionInfo?: MoneySum;
  payId?: string;
  reason?: TransferReason;
  /** Absent if it isn't known which of several attempts was successful. */
  date?: ServerDate;
}
