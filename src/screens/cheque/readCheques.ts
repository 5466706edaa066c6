import type {ChequeBook, ChequeSheet} from '../../server/services/cheques';
import type {TransferredSheet} from '../../server/services/transferredCheques';
import {code, currency, flag, listOf, moment, number, record, text, withDefault} from '../../util/readers';

const count = withDefault(number, 0);

export const readBooks = withDefault(
  listOf(
    record<ChequeBook>(
      {
        serialNumber: text,
        sheetsCount: number,
        unUsedSheets: count,
        passedSheets: count,
        partialCashedSheets: count,
        rejectedSheets: count,
        expiredSheets: count,
        permanentBlockedSheets: count,
        temporaryBlockedSheets: count,
      },
      {issueDate: moment},
    ),
  ),
  [],
);

export const readSheets = withDefault(
  listOf(
    record<ChequeSheet>(
      {serialNumber: text, status: code(), currency},
      {
        amount: number,
        passedDocumentSerialNumber: text,
        description: text,
        blockable: flag,
        sayadId: text,
        registeredCheckDate: moment,
      },
    ),
  ),
  [],
);

export const readTransferredSheets = withDefault(
  listOf(
    record<TransferredSheet>(
      {serialNumber: text, status: code(), amount: number, currency},
      {thirdPartyBank: text, sheetDate: moment, issueDate: moment, passDate: moment},
    ),
  ),
  [],
);

/** The numbers of sheets that a new book may have. */
export const readSizes = withDefault(listOf(number), []);
