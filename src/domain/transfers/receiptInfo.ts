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
  referenceNumber: string;
  commissionInfo?: MoneySum;
  payId?: string;
  reason?: TransferReason;
  date: ServerDate;
}
