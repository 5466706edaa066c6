import type {Ledger} from '../ledger';

/** Returns a function that tells how much each account has changed since, by its name. */
export const watchMoney = ({accounts}: Ledger, part: 'total' | 'held' = 'total') => {
  const before = accounts.map(account => account[part]);
  return (): Record<string, number> =>
    Object.fromEntries(
      accounts
        .map((account, index) => [account.name, account[part] - before[index]!] as const)
        .filter(([, change]) => change !== 0),
    );
};
