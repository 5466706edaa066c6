/*
 * Builds the readers for the lists of cheque books and sheets. In each `record` the first group is
 * what an entry must have, or else the list goes on without it; the second group may be missing or
 * unreadable at no cost to the rest.
 */
import type {ChequeBook, ChequeSheet} from '../../server/services/cheques';
import type {TransferredSheet} from '../../server/services/transferredCheques';
import {
  asSent,
  code,
  count,
  currency,
  flag,
  listOf,
  moment,
  number,
  record,
  text,
  withDefault,
} from '../../util/readers';

/**
 * Reads a missing counter as 0, so it can stand among the required values without costing the
 * book.
 */
const counter = withDefault(number, 0);

export const readBooks = listOf(
  record<ChequeBook>(
    {
      serialNumber: text,
      unUsedSheets: counter,
      passedSheets: counter,
      partialCashedSheets: counter,
      rejectedSheets: counter,
      expiredSheets: counter,
      permanentBlockedSheets: counter,
      temporaryBlockedSheets: counter,
    },
    {sheetsCount: count, issueDate: moment},
  ),
);

/**
 * `asSent` keeps the serial number in the type it came in: 7 stays a number.
 */
export const readSheets = listOf(
  record<ChequeSheet>(
    {serialNumber: asSent(text), currency},
    {
      status: code(),
      amount: number,
      passedDocumentSerialNumber: text,
      description: text,
      blockable: flag,
      sayadId: text,
      registeredCheckDate: moment,
    },
  ),
);

export const readTransferredSheets = listOf(
  record<TransferredSheet>(
    {serialNumber: text, currency},
    {
      status: code(),
      amount: number,
      thirdPartyBank: text,
      sheetDate: moment,
      issueDate: moment,
      passDate: moment,
    },
  ),
);

/** The numbers of sheets that a new book may have. */
export const readSizes = listOf(count);
