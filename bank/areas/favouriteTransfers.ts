/*
 * Keeps the transfers a customer has saved for reuse, and lists them by type. The saved entries
 * stay as they were sent; when one was last used is worked out at listing time from the bank's
 * payments. A payment therefore moves a favourite up without anything being written to it.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {FavouriteTransfer} from '../../src/server/services/favouriteTransfers';
import type {Bank} from '../Bank';
import {toAmount} from '../money';
import {route} from '../route';
import {transferKinds} from '../transfers/kinds';

/**
 * The permitted types come from the kinds of transfer, so a new kind with its favourite is
 * accepted here as well.
 */
const type = z.enum(Object.values(transferKinds).map(({favourite}) => favourite));
const text = z.string().min(1);

/** When the same transfer was last made; else when it was saved. */
const lastUse = ({payments}: Bank, {source, destination, amount, lastUsageTime}: FavouriteTransfer) =>
  payments.all.findLast(
    payment =>
      payment.source === source &&
      payment.destination === destination &&
      toAmount(payment.units, payment.from.currency) === Number(amount),
  )?.date ?? Number(lastUsageTime);

export const favouriteTransferRoutes = [
  route(
    'customer',
    'post',
    'transfers/favorite/list',
    z.strictObject({
      types: z.array(type),
      order: z.enum(['LAST_USAGE_TIME', 'PIN_ORDER']),
      length: z.int().positive(),
    }),
    (call): AnswerOf<'getFavouriteTransfers'> => {
      const {types, order, length} = call.fields;
      const {favouriteTransfers = []} = call.customer;
      // Copies each favourite with its fresh time, which leaves the customer's stored entries
      // unchanged.
      const found = favouriteTransfers
        .filter(favourite => types.includes(favourite.type))
        .map(favourite => ({...favourite, lastUsageTime: lastUse(call.bank, favourite)}));
      // The latest comes first. With PIN_ORDER the entries stay in the order in which they were
      // saved.
      if (order === 'LAST_USAGE_TIME') found.sort((one, other) => other.lastUsageTime - one.lastUsageTime);
      // Cut after sorting, so a length of 1 gives the one used last and not the one saved first.
      return {favorites: found.slice(0, length)};
    },
  ),
  route(
    'customer',
    'post',
    'transfers/favorite/save',
    z.strictObject({
      title: text.max(20),
      type,
      amount: z.union([z.number(), text]),
      currency: text,
      source: text,
      destination: text,
      destinationName: text,
    }),
    (call): AnswerOf<'saveFavouriteTransfer'> => {
      const {fields, customer} = call;
      const saved = (customer.favouriteTransfers ??= []);
      // One above the highest id: 1 and 4 give 5, and the first favourite gets 1.
      const id = Math.max(0, ...saved.map(favourite => Number(favourite.id))) + 1;
      // Source, destination and amount in a row: 'A1', 'B2' and 500 give 'A1B2500'.
      const uniqueId = `${fields.source}${fields.destination}${fields.amount}`;
      // The time of saving counts as the last use until a matching payment is found.
      saved.push({...fields, id, uniqueId, lastUsageTime: Date.now()});
      return {id, title: fields.title};
    },
  ),
  route(
    'customer',
    'post',
    'transfers/favorite/remove',
    z.strictObject({id: z.union([z.number(), text])}),
    call => {
      const {customer} = call;
      // The id may come as a number or as text, so both sides are compared as text. An id that
      // isn't there removes nothing and isn't refused.
      customer.favouriteTransfers = customer.favouriteTransfers?.filter(
        ({id}) => String(id) !== String(call.fields.id),
      );
    },
  ),
];
