import type {Customer} from '../Customer';
import type {Ledger} from '../ledger';
import type {Payment} from '../Payments';
import {words} from '../words';
import {firstDay, playHistory} from './history';

const opening = {
  title: words('افتتاح سپرده', 'Deposit opened'),
  description: words('واریز اولیه', 'First payment'),
};

/** Gives every deposit its account and its past; the result is what customers have paid in it. */
export const openAccounts = (ledger: Ledger, customers: readonly Customer[], now = Date.now()): Payment[] => {
  for (const customer of customers)
    for (const deposit of customer.deposits) {
      ledger.open(customer, deposit);
      const {number, currency, openedWith: units} = deposit;
      const [from, to] = [ledger.own.outside[currency], ledger.get(number)];
      if (units > 0) ledger.book({from, to, units, date: firstDay(now), text: opening});
    }
  return playHistory(ledger, now);
};
