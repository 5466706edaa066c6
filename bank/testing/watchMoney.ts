import type {Account, Ledger} from '../ledger';

const nameOf = (ledger: Ledger, account: Account): string => {
  const own = Object.entries(ledger.own).find(([, accounts]) => Object.values(accounts).includes(account));
  return account.holder?.deposit.number ?? own?.[0] ?? '';
};

/** Gives what has changed since, by deposit numbers and the names of the bank's own accounts. */
export const watchMoney = (ledger: Ledger, part: 'total' | 'held' = 'total') => {
  const before = ledger.accounts.map(account => account[part]);
  return (): Record<string, number> =>
    Object.fromEntries(
      ledger.accounts
        .map((account, index) => [nameOf(ledger, account), account[part] - before[index]!] as const)
        .filter(([, change]) => change !== 0),
    );
};
