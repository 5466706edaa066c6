import type {Request} from 'express';
import type {StatementEntry, StatementRequest} from '../src/server/services/statements';
import type {Account, Movement} from './ledger';
import {toAmount, toUnits, type Currency} from './money';
import {spoken} from './words';

/** One movement as the app reads it. */
export const toEntry = (movement: Movement, currency: Currency, request: Request): StatementEntry => ({
  id: movement.id,
  date: movement.date,
  amount: toAmount(movement.units, currency),
  currency,
  transactionDescription: spoken(movement.title, request),
  description: spoken(movement.description, request),
  payId: movement.payId,
  note: movement.note,
});

/** What narrows a statement down, as it is sent. */
export type StatementFilter = Pick<
  StatementRequest,
  'fromDate' | 'toDate' | 'fromAmount' | 'toAmount' | 'description' | 'payId' | 'order'
> & {action?: 'DEBIT' | 'CREDIT'};

/** The account's movements that pass the filter, the newest first unless it says otherwise. */
export const filterMovements = (
  {movements, currency}: Account,
  {fromDate = -Infinity, toDate = Infinity, description, payId, action, order, ...amounts}: StatementFilter,
): Movement[] => {
  const least = amounts.fromAmount ? toUnits(amounts.fromAmount, currency) : 0;
  const most = amounts.toAmount ? toUnits(amounts.toAmount, currency) : Infinity;
  const found = movements.filter(
    ({date, units, ...movement}) =>
      date >= fromDate &&
      date <= toDate &&
      Math.abs(units) >= least &&
      Math.abs(units) <= most &&
      (!action || action === (units < 0 ? 'DEBIT' : 'CREDIT')) &&
      (!payId || movement.payId === payId) &&
      (!description ||
        [movement.title, movement.description]
          .flatMap(text => Object.values(text) as string[])
          .some(text => text.toLowerCase().includes(description.toLowerCase()))),
  );
  return order === 'ASC' ? found : found.reverse();
};
