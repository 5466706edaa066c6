import {change, readByGet} from '../operation';
import type {Amount, ServerDate} from '../values';

/** A cheque book with the counts of its sheets by state. */
export interface ChequeBook {
  serialNumber: string;
  sheetsCount?: number;
  issueDate?: ServerDate;
  unUsedSheets: number;
  passedSheets: number;
  partialCashedSheets: number;
  rejectedSheets: number;
  expiredSheets: number;
  permanentBlockedSheets: number;
  temporaryBlockedSheets: number;
}

export const getChequeBookList = readByGet<{depositNumber: string; length: number}, {books: ChequeBook[]}>(
  'cheque/list',
  ['depositNumber', 'length'],
);

export type ChequeSheetStatus =
  | 'USED'
  | 'CASH'
  | 'REJECT'
  | 'RETURN'
  | 'PAY'
  | 'HOLD'
  | 'SCAN'
  | 'INTERBANK_BLOCK'
  | 'INVALID'
  | 'REGISTER';

export interface ChequeSheet {
  serialNumber: string;
  /** Below zero when none is registered. */
  amount?: number;
  currency: string;
  /** "USED" is a sheet that can still be used. */
  status?: ChequeSheetStatus;
  /** The document by which the bank paid it. */
  passedDocumentSerialNumber?: string;
  description?: string;
  blockable?: boolean;
  /** The 16 digits by which the whole country knows the cheque. */
  sayadId?: string;
  /** The cheque's own date, registered with the amount. */
  registeredCheckDate?: ServerDate;
}

interface ChequeSheetsRequest {
  depositNumber: string;
  /** That of the book. */
  serialNumber: string;
  fromDate?: string;
  toDate?: string;
  sheetSerialNumber?: string;
  statuses?: ChequeSheetStatus | '';
  fromAmount?: string;
  toAmount?: string;
  description?: string;
  length: number;
}

export const getChequeBookSheets = readByGet<ChequeSheetsRequest, {sheetDetails: ChequeSheet[]}>(
  'cheque/sheets/list',
  request => ({
    depositNumber: request.depositNumber,
    serialNumber: request.serialNumber,
    fromDate: request.fromDate,
    toDate: request.toDate,
    sheetSerialNumber: request.sheetSerialNumber,
    statuses: request.statuses ? [request.statuses] : undefined,
    fromAmount: request.fromAmount,
    toAmount: request.toAmount,
    description: request.description,
    length: request.length,
  }),
);

/** The numbers of sheets that a new book may have. */
export const getAvailableChequeBookSheets = readByGet<{depositNumber: string}, {availableCount: number[]}>(
  'cheque/sheets/availableCount',
  ['depositNumber'],
);

/** Orders a new book, to be fetched at the branch. */
export const registerChequeBookRequest = change<{
  depositNumber: string;
  sheetsCount: number | string;
  branchCode: string;
}>('cheque/register', ['depositNumber', 'sheetsCount', 'branchCode']);

interface RegisteredChequeAmount {
  depositNumber: string;
  sheetSerialNumber: string;
  amount: Amount;
  issueDate: string;
  description?: string;
}

/** Tells the bank what is written on a sheet. */
export const registerChequeAmount = change<RegisteredChequeAmount>('cheque/registerAmount', [
  'depositNumber',
  'sheetSerialNumber',
  'amount',
  'issueDate',
  'description',
]);

export const removeChequeAmount = change<{depositNumber: string; sheetSerialNumber: string}>(
  'cheque/removeAmount',
  ['depositNumber', 'sheetSerialNumber'],
);

export type ChequeBlockReason = 'FORGE' | 'ROBBERY' | 'FRAUD' | 'LOSS' | 'BARRATRY';

/** Blocks one sheet, though the bank takes a list. */
export const blockCheque = change<{
  depositNumber: string;
  sheetSerialNumbers: string;
  blockedReason: ChequeBlockReason;
}>('cheque/sheets/block', ({depositNumber, sheetSerialNumbers, blockedReason}) => ({
  depositNumber,
  sheetSerialNumbers: [sheetSerialNumbers],
  blockedReason,
}));
