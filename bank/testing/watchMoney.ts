import type {Ledger} from '../ledger';

/** Gives what has changed since, by the names of the accounts. */
export const watchMoney = ({accounts}: Ledger, part: 'total' | 'held' = 'total') => {
  const before = accounts.map(account => account[part]);
  return (): Record<string, number> =>
    Object.fromEntries(
      accounts
        .map((account, index) => [account.name, account[part] - before[index]!] as const)
        .filter(([, change]) => change !== 0),
    );
};
