import type {ChequeBook, ChequeSheet} from '../../server/services/cheques';
import type {TransferredSheet} from '../../server/services/transferredCheques';
import {code, filled, flag, listOf, moment, number, record, text, withDefault} from '../../util/readers';

const count = withDefault(number, 0);
const currency = withDefault(text, '');

export const readBooks = withDefault(
  listOf(
    record<ChequeBook>(
      {
        serialNumber: filled,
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
      {serialNumber: filled, status: code(), currency},
      {
        amount: number,
        passedDocumentSerialNumber: filled,
        description: text,
        blockable: flag,
        sayadId: filled,
        registeredCheckDate: moment,
      },
    ),
  ),
  [],
);

export const readTransferredSheets = withDefault(
  listOf(
    record<TransferredSheet>(
      {serialNumber: filled, status: code(), amount: number, currency},
      {thirdPartyBank: filled, sheetDate: moment, issueDate: moment, passDate: moment},
    ),
  ),
  [],
);

/** The numbers of sheets that a new book may have. */
export const readSizes = withDefault(listOf(number), []);
