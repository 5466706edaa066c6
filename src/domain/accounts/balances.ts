import {unknownError} from '../../server/errors';
import type {DepositBalance} from '../../server/services/deposits';
import {number, record, text} from '../../util/readers';
import {deposits, type CachedList} from './CachedList';
import type {DepositItem} from './DepositItem';

/** The present balance of one deposit. The fields that the bank doesn't send are absent. */
export interface BalanceEntry {
  depositNumber: string;
  /** What can be withdrawn. */
  balance?: number;
  total?: number;
}

declare module '../../store/topics' {
  interface TopicData {
    balanceList: BalanceEntry[];
  }
}

const readDeposit = record<{depositNumber: string; balance?: Partial<DepositBalance>}>(
  {depositNumber: text},
  {balance: record<Partial<DepositBalance>>({}, {withdrawable: number, total: number})},
);

/** Reads the balance from a deposit of the bank. */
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

/** Stores the balances in the deposits. If the bank leaves one out, the old one stays. */
export const patchDeposits = (items: readonly DepositItem[], balances: readonly BalanceEntry[]): void => {
  for (const {depositNumber, balance, total} of balances) {
    if (balance === undefined) continue;
    for (const item of items) if (item.depositNumber === depositNumber) Object.assign(item, {balance, total});
  }
};

export const patchCache = (balances: readonly BalanceEntry[]): void =>
  patchDeposits(deposits.state.data, balances);

/** Stores how old the cached balances are, after the bank was asked for new ones at `asked`. */
export const setAge = (balances: readonly BalanceEntry[], asked: Date): void => {
  const {data, balancesOf, leftOut} = deposits.state;
  if (!balancesOf) return;
  const told = new Set(
    balances.filter(({balance}) => balance !== undefined).map(entry => entry.depositNumber),
  );
  // The balance of a closed deposit doesn't change: the bank may leave it out.
  const missing = data.filter(
    ({balance, status, depositNumber}) =>
      balance !== undefined && status !== 'CLOSE' && !told.has(depositNumber),
  );
  if (missing.length > 0 && told.size === 0) return deposits.change({oldBalances: {error: unknownError()}});
  const ages = missing.map(
    ({depositNumber}) => [depositNumber, leftOut?.[depositNumber] ?? balancesOf] as const,
  );
  deposits.change({balancesOf: asked, oldBalances: undefined, leftOut: Object.fromEntries(ages)});
};

/** When the balances of these deposits are from, if they are out of date. */
export const ageOfOld = (
  {balancesOf, oldBalances, leftOut = {}}: CachedList<DepositItem>,
  numbers: readonly (string | undefined)[],
): Date | undefined => {
  const ages = Object.keys(leftOut).flatMap(number => (numbers.includes(number) ? leftOut[number]! : []));
  if (oldBalances && balancesOf) ages.push(balancesOf);
  return ages.sort((one, other) => one.getTime() - other.getTime())[0];
};
