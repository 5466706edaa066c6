/*
 * Loads the customer's saved transfers and saves new ones. Each entry from the bank is first read
 * field by field, then given the app's own transfer type with its source and destination kinds.
 * Saving goes through the same loading first, because the list decides whether anything has to be
 * sent.
 */
import {asOneChange} from '../../server/changesUnderWay';
import {Services} from '../../server/Services';
import type {FavouriteTransfer} from '../../server/services/favouriteTransfers';
import {asSent, code, currency, listOf, number, record, text, withDefault} from '../../util/readers';
import {getAllowableFavouriteTransfers} from './rails';
import {generateUniqueTransactionId} from './rules';
import {convertCmTransferTypeToLocalType, TRANSFERS} from './types';
import type {DestinationKind, SourceKind, TransferType} from './types';
import {requireAnswer, requireResult} from '../../server/errors';

/** A transfer that the customer has saved, ready to be repeated. */
export interface FavouriteTransferItem extends Omit<FavouriteTransfer, 'type'> {
  transferType: TransferType;
  sourceType: SourceKind;
  destinationType: DestinationKind;
}

/**
 * Fields with a default can't spoil their entry; `id`, `source` and `destination` have none, as a
 * transfer can't be repeated without them.
 */
const readFavourites = listOf(
  record<FavouriteTransfer>(
    {
      id: asSent(text),
      title: withDefault(text, ''),
      type: code(),
      source: text,
      destination: text,
      amount: withDefault(asSent(number), ''),
      currency,
      destinationName: withDefault(text, ''),
      uniqueId: withDefault(text, ''),
    },
    {lastUsageTime: asSent(text)},
  ),
);

const toItem = ({type, ...favourite}: FavouriteTransfer): FavouriteTransferItem | undefined => {
  const transferType = convertCmTransferTypeToLocalType(type);
  // Undefined marks a type without a local counterpart; `loadFavouriteTransfers` filters it out.
  if (!transferType) return undefined;
  const {sourceType, destinationType} = TRANSFERS[transferType];
  // `||` rather than `??`, since a missing title or name was read as an empty string. With both
  // empty, the destination number becomes the title.
  const title = favourite.title || favourite.destinationName || favourite.destination;
  // `title` must come after the spread, or the empty one would win.
  return {...favourite, title, transferType, sourceType, destinationType};
};

/**
 * The saved transfers that the customer may make, the last used first. Kinds that the app doesn't know are left out.
 */
export const loadFavouriteTransfers = async (): Promise<FavouriteTransferItem[]> => {
  const {data} = await Services.getFavouriteTransfers({
    types: getAllowableFavouriteTransfers(),
    order: 'LAST_USAGE_TIME',
  });
  // Neither `map` nor `filter` reorders, so the bank's order by last use survives.
  return requireAnswer(readFavourites(data.favorites))
    .map(toItem)
    .filter(item => item !== undefined);
};

type NewFavourite = Parameters<typeof Services.saveFavouriteTransfer>[0];

/** Saves the transfer, unless it is saved already: the answer to an earlier attempt may have been lost. */
export const saveFavouriteTransfer = (
  favourite: NewFavourite,
): Promise<Pick<FavouriteTransferItem, 'id' | 'title'>> =>
  asOneChange(async () => {
    const {source, destination, amount} = favourite;
    const saved = await loadFavouriteTransfers();
    // Only source, destination and amount count: the same transfer under a new title yields the
    // saved entry with its old title.
    const known = saved.find(
      ({uniqueId}) => uniqueId === generateUniqueTransactionId(source, destination, amount),
    );
    if (known) return known;
    const {data} = await Services.saveFavouriteTransfer(favourite);
    return {id: requireResult(text(data.id)), title: text(data.title) ?? favourite.title};
  });
