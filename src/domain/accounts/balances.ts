import {unknownError} from '../../server/errors';
import type {DepositBalance} from '../../server/services/deposits';
import {number, record, text} from '../../util/readers';
import {deposits} from './CachedList';
import type {DepositItem} from './DepositItem';

/** The fresh balance of one deposit. What the bank doesn't tell isn't known. */
export interface BalanceEntry {
  depositNumber: string;
  /** What can be withdrawn. */
  balance?: number;
  total?: number;
}

declare module '../../store/observer' {
  interface TopicData {
    balanceList: BalanceEntry[];
  }
}

const readDeposit = record<{depositNumber: string; balance?: Partial<DepositBalance>}>(
  {depositNumber: text},
  {balance: record<Partial<DepositBalance>>({}, {withdrawable: number, total: number})},
);

/** Of a deposit as the bank sends it. */
export const toBalanceEntry = (deposit: unknown): BalanceEntry | undefined => {
  const read = readDeposit(deposit);
  return (
    read && {
      depositNumber: read.depositNumber,
      balance: read.balance?.withdrawable,
      total: read.balance?.total,
    }
  );
};

/** A balance that the bank leaves out stays as it was known. */
export const patchDeposits = (items: readonly DepositItem[], balances: readonly BalanceEntry[]): void => {
  for (const {depositNumber, balance, total} of balances) {
    if (balance === undefined) continue;
    for (const item of items) if (item.depositNumber === depositNumber) Object.assign(item, {balance, total});
  }
};

export const patchCache = (balances: readonly BalanceEntry[]): void => {
  const {data, initialized} = deposits.state;
  patchDeposits(data, balances);
  if (!initialized) return;
  const told = new Set(
    balances.filter(({balance}) => balance !== undefined).map(entry => entry.depositNumber),
  );
  const areFresh = data.every(({balance, depositNumber}) => balance === undefined || told.has(depositNumber));
  deposits.change(
    areFresh ? {balancesOf: new Date(), oldBalances: undefined} : {oldBalances: {error: unknownError()}},
  );
};
