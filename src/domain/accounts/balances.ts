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

export const patchDeposits = (items: readonly DepositItem[], balances: readonly BalanceEntry[]): void => {
  for (const {depositNumber, balance, total} of balances)
    for (const item of items) if (item.depositNumber === depositNumber) Object.assign(item, {balance, total});
};

export const patchCache = (balances: readonly BalanceEntry[]): void => {
  patchDeposits(deposits.state.data, balances);
  if (deposits.state.initialized) deposits.change({balancesOf: new Date(), oldBalances: undefined});
};
