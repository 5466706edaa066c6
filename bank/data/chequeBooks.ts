import type {ChequeSheetStatus} from '../../src/server/services/cheques';
import type {ChequeBook} from '../Customer';
import {DAY} from '../days';

/** How the sheets of a used book have ended, one after the other. */
const PAST: ChequeSheetStatus[] = [
  'CASH',
  'CASH',
  'REJECT',
  'CASH',
  'PAY',
  'SCAN',
  'CASH',
  'RETURN',
  'HOLD',
  'INVALID',
  'REGISTER',
  'INTERBANK_BLOCK',
];

/** A book of which so many sheets are used. */
export const chequeBook = (
  depositNumber: string,
  firstSerial: number,
  [count, used]: [count: number, used: number],
  daysAgo: number,
): ChequeBook => ({
  depositNumber,
  serialNumber: String(firstSerial).slice(0, -2),
  issued: Date.now() - daysAgo * DAY,
  sheets: Array.from({length: count}, (_, index) => {
    const status = index < used ? PAST[index % PAST.length]! : 'USED';
    const changed = Date.now() - Math.max(daysAgo - index * 6, 0) * DAY;
    return {
      serialNumber: String(firstSerial + index),
      sayadId: `51204400${String(firstSerial + index).padStart(8, '0')}`,
      status,
      changed,
      ...(status !== 'USED' && {amount: (index + 3) * 47_500_000, written: changed}),
      ...(status === 'REGISTER' && {description: 'اجاره دفتر'}),
    };
  }),
});
