import type {Customer} from '../Customer';
import {OUTSIDE, type Ledger} from '../ledger';
import {words} from '../words';
import {firstDay, playHistory} from './history';

const opening = {
  title: words('افتتاح سپرده', 'Deposit opened'),
  description: words('واریز اولیه', 'First payment'),
};

/** Gives every deposit its account and its past. */
export const openAccounts = (ledger: Ledger, customers: readonly Customer[], now = Date.now()): void => {
  for (const {deposits, dailyLimit} of customers)
    for (const {number, currency, openedWith} of deposits) {
      ledger.open(number, {currency, dailyLimit});
      const date = firstDay(now);
      if (openedWith > 0)
        ledger.pay({from: OUTSIDE[currency], to: number, units: openedWith, date, text: opening});
    }
  playHistory(ledger, now);
};
