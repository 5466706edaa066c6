import {readByGet} from '../operation';
import type {ServerDate} from '../values';

export interface BankEntry {
  name: string;
  code: string;
}

export const getIncludedBanks = readByGet<{offset: number; length: number}, {list: BankEntry[]}>(
  'customers/getBankList',
  ['offset', 'length'],
);

export type TransferredSheetStatus =
  | 'IN_WAY'
  | 'CASH'
  | 'REJECT'
  | 'SEND_TO_CLER'
  | 'RETURN'
  | 'RETURN_REJECT'
  | 'WITHOUT_ACTION'
  | 'RETURN_WITHOUT_ACTION';

/** Somebody else's cheque that the customer has deposited. */
export interface TransferredSheet {
  serialNumber: string;
  amount?: number;
  currency: string;
  /** The name of the bank that pays it. */
  thirdPartyBank?: string;
  /** The cheque's own date. */
  sheetDate?: ServerDate;
  /** When it is due. */
  issueDate?: ServerDate;
  /** When it was deposited. */
  passDate?: ServerDate;
  status?: TransferredSheetStatus;
}

interface TransferredSheetsRequest {
  depositNumber: string;
  length: number;
  fromNumber?: string;
  toNumber?: string;
  fromPassDate?: string;
  toPassDate?: string;
  fromRegisterDate?: string;
  toRegisterDate?: string;
  fromDueDate?: string;
  toDueDate?: string;
  fromBalance?: string;
  toBalance?: string;
  includedBank?: BankEntry;
  orderMethodItem?: 'CHEQUE_NUMBER' | 'CHEQUE_DATE' | 'CHEQUE_TRANSFERRED_DATE' | 'CHEQUE_CASH_DATE';
  order?: 'ASC' | 'DESC';
  /** A single status, although the name is a plural. */
  statuses?: TransferredSheetStatus | '';
}

export const getTransferChequeList = readByGet<TransferredSheetsRequest, {sheets: TransferredSheet[]}>(
  'cheque/transferList',
  request => ({
    depositNumber: request.depositNumber,
    length: request.length,
    fromSheetSerialNumber: request.fromNumber,
    toSheetSerialNumber: request.toNumber,
    fromPassDate: request.fromPassDate,
    toPassDate: request.toPassDate,
    fromRegisterDate: request.fromRegisterDate,
    toRegisterDate: request.toRegisterDate,
    fromIssueDate: request.fromDueDate,
    toIssueDate: request.toDueDate,
    fromAmount: request.fromBalance,
    toAmount: request.toBalance,
    includedBank: request.includedBank,
    // The server spells it so.
    filedOrder: request.orderMethodItem,
    order: request.order,
    statuses: request.statuses || undefined,
  }),
);
