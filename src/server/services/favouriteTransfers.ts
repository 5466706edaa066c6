/*
 * Saves, lists and removes the transfers that a customer keeps for reuse. Saving yields the `id`
 * that removal needs, and the list gives it too.
 */
import type {TRANSFER} from '../../store/constants/transfer';
import {change, changeWithResult, readByPost} from '../operation';
import type {Amount, ServerDate} from '../values';

/**
 * The union of the values in the constant, not of its keys, so an entry added there is accepted
 * here at once.
 */
export type ServerTransferType = (typeof TRANSFER.CM_TRANSFER_TYPES)[keyof typeof TRANSFER.CM_TRANSFER_TYPES];

/** A transfer that the customer has saved to repeat it. */
export interface FavouriteTransfer {
  id: number | string;
  title: string;
  type: ServerTransferType;
  source: string;
  destination: string;
  currency: string;
  amount: Amount;
  destinationName: string;
  /** The source, the destination and the amount, joined. */
  uniqueId: string;
  lastUsageTime?: ServerDate;
}

/**
 * The three omitted fields aren't sent, and the answer is typed with `id` and `title` alone.
 */
export const saveFavouriteTransfer = changeWithResult<
  Omit<FavouriteTransfer, 'id' | 'uniqueId' | 'lastUsageTime'>,
  Pick<FavouriteTransfer, 'id' | 'title'>
>('transfers/favorite/save', [
  'title',
  'type',
  'amount',
  'currency',
  'source',
  'destination',
  'destinationName',
]);

interface FavouriteTransferFilter {
  types: ServerTransferType[];
  order: 'LAST_USAGE_TIME' | 'PIN_ORDER';
}

/**
 * There is no paging: one request asks for up to 10,000 entries.
 */
export const getFavouriteTransfers = readByPost<FavouriteTransferFilter, {favorites: FavouriteTransfer[]}>(
  'transfers/favorite/list',
  ({types, order}) => ({types, order, length: 10_000}),
  {ifEmpty: {}},
);

/**
 * Takes the bare id and wraps it, so 7 is sent as {id: 7}.
 */
export const removeFavouriteTransfer = change<FavouriteTransfer['id']>('transfers/favorite/remove', id => ({
  id,
}));
