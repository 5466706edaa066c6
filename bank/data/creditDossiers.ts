import type {ProcessingCode} from '../../src/server/services/creditBills';
import type {CreditDossier, CreditTransaction} from '../Customer';
import {DAY} from '../days';
import {repeatableNumbers} from './random';

const KINDS: ProcessingCode[] = ['GOODS_AND_SERVICE', 'GOODS_AND_SERVICE', 'BILL_PAYMENT', 'CHARGE', 'CASH'];

/** What the card has paid for in the last months; each month's end pays most of it back. */
const playSpending = (seed: number, months: number, monthly: number): CreditTransaction[] => {
  const random = repeatableNumbers(seed);
  const midnight = new Date().setHours(0, 0, 0, 0);
  const transactions: CreditTransaction[] = [];
  const add = (processingCode: ProcessingCode, daysAgo: number, units: number, fee = 0) =>
    transactions.push({
      processingCode,
      date: Math.round(midnight - daysAgo * DAY + random() * DAY * 0.6),
      units,
      fee,
      reference: String(500_100_000 + seed * 1_000 + transactions.length),
    });
  for (let month = months; month > 0; month--) {
    let spent = 0;
    for (let count = 0; count < 14; count++) {
      const units = Math.round((monthly / 14) * (0.3 + random() * 1.4)) * 1;
      const kind = KINDS[Math.floor(random() * KINDS.length)]!;
      add(kind, month * 30 - count * 2, Math.round(units / 1_000) * 1_000, kind === 'CASH' ? 25_000 : 0);
      spent += units;
    }
    if (month > 1) add('PAYMENT', month * 30 - 29, -Math.floor((spent * 0.9) / 1_000) * 1_000);
  }
  return transactions.sort((one, other) => other.date - one.date);
};

export const creditDossier = (
  number: string,
  pan: string,
  totalFund: number,
  rest: Partial<CreditDossier> = {},
): CreditDossier => {
  const [opened, expires] = [new Date(), new Date()];
  opened.setMonth(opened.getMonth() - 14);
  expires.setMonth(expires.getMonth() + 22);
  return {
    number,
    pan,
    totalFund,
    status: 'ACTIVE',
    opened,
    expires,
    cycleLength: 'MONTHLY',
    transactions: playSpending(Number(number) % 1_000, 14, totalFund / 10),
    ...rest,
  };
};
