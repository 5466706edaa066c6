import type {TransferredSheetStatus} from '../../src/server/services/transferredCheques';
import type {TransferredCheque} from '../Customer';
import {DAY} from '../days';
import {otherBanks} from './otherBanks';

const STATUSES: TransferredSheetStatus[] = [
  'IN_WAY',
  'SEND_TO_CLER',
  'WITHOUT_ACTION',
  'CASH',
  'REJECT',
  'RETURN',
  'CASH',
  'RETURN_REJECT',
  'RETURN_WITHOUT_ACTION',
];

/** Cheques by other people that the customer has paid in, one for each past week, in all states. */
export const transferredCheques = (
  depositNumber: string,
  firstSerial: number,
  count: number,
): TransferredCheque[] =>
  Array.from({length: count}, (_, index) => {
    const status = STATUSES[index % STATUSES.length]!;
    const paidIn = Date.now() - (index * 7 + 1) * DAY;
    return {
      depositNumber,
      serialNumber: String(firstSerial - index * 137),
      drawnOn: otherBanks[index % otherBanks.length]!,
      amount: (index + 2) * 36_500_000,
      status,
      written: paidIn - 12 * DAY,
      due: status === 'WITHOUT_ACTION' ? undefined : paidIn + 2 * DAY,
      paidIn,
      collected: status === 'CASH' ? paidIn + 3 * DAY : undefined,
    };
  });
