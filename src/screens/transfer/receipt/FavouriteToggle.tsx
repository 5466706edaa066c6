/*
 * Shows a link button whose icon, colour and title follow one piece of state: the saved favourite
 * that matches the transfer, or nothing. The state starts from the list passed in; without one, it
 * is loaded after mounting. A press asks for a title or for a removal, and both ways set the state
 * through callbacks.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {LinkButton} from '../../../components/basics/LinkButton';
import {LatestOnly} from '../../../core/LatestOnly';
import {loadFavouriteTransfers, type FavouriteTransferItem} from '../../../domain/transfers/favourites';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {generateUniqueTransactionId} from '../../../domain/transfers/rules';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {askForRemoval} from '../favourites/askForRemoval';
import {askForTitle} from './askForTitle';

interface FavouriteToggleProps {
  info: TransferReceiptInfo;
  /** Absent if they haven't been loaded yet. */
  favourites?: readonly FavouriteTransferItem[];
}

/** Saves the transfer, so that the customer can repeat it, or removes it from the saved ones. */
export const FavouriteToggle = ({info, favourites}: FavouriteToggleProps) => {
  // Source, destination and amount alone make the key, so the date and the reference number play
  // no part in the match.
  const key = generateUniqueTransactionId(info.source, info.destination, info.amount);
  const find = (list?: readonly FavouriteTransferItem[]) => list?.find(({uniqueId}) => uniqueId === key);
  const [saved, setSaved] = useState<Pick<FavouriteTransferItem, 'id' | 'title'> | undefined>(() =>
    find(favourites),
  );
  // Held in state so that all renders share one instance.
  const [questions] = useState(() => new LatestOnly());
  // An answer counts only while no later reload has been asked for. A failed load leaves the
  // button as it is.
  const reload = () => {
    const isLatest = questions.ask();
    return loadFavouriteTransfers().then(
      list => {
        if (isLatest()) setSaved(find(list));
      },
      () => undefined,
    );
  };
  // An effect event sees the current props, so the effect can keep its empty dependency list.
  const loadMissing = useEffectEvent(() => favourites ?? reload());
  useEffect(() => void loadMissing(), []);
  const press = () => {
    if (!saved) askForTitle({info, reload, onSaved: setSaved});
    else
      askForRemoval(saved.title, {
        act: () => TransferUtils.removeFavouriteTransfer(saved.id),
        reload,
        done: () => setSaved(undefined),
      });
  };
  return (
    <LinkButton
      icon={saved ? Icons.favourite : Icons.unfavourite}
      color={saved ? undefined : Colors.textDark2}
      title={i18n(saved ? 'transfer.removeFavouriteTransfer' : 'transfer.favouriteTransfer')}
      onPress={press}
    />
  );
};
