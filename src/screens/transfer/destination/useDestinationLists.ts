import {useEffect, useState} from 'react';
import {cardSources, loadCards} from '../../../domain/accounts/allCards';
import {deposits, isKnown, ownCards} from '../../../domain/accounts/CachedList';
import {knownDeposits} from '../../../domain/accounts/loadDeposits';
import {onOutdated} from '../../../domain/outdated';
import type {DestinationKind} from '../../../domain/transfers/types';
import {SessionManager} from '../../../server/SessionManager';
import {useObservable} from '../../../store/Observable';
import {OBSERVER_TOPICS, subscribe} from '../../../store/topics';
import {DestinationLists} from './DestinationLists';

/**
 * Loads the customer's accounts again if that has failed, or if a change had no answer: other screens may not do it.
 */
const askForMissingAccounts = () => {
  if (!isKnown(deposits.state)) void knownDeposits().catch(() => undefined);
  if (!isKnown(ownCards.state)) void loadCards(cardSources.USER).catch(() => undefined);
};

const areAccountsLoaded = () => deposits.state.initialized && ownCards.state.initialized;

/** What the lists show of the customer's own accounts. */
const ownAccounts = () => [deposits, ownCards].flatMap(({state}) => [state.data, state.error]);

/** Shows the lists once the customer's own accounts are loaded. */
export const useDestinationLists = (kinds: readonly DestinationKind[]) => {
  const [lists] = useState(() => new DestinationLists(kinds));
  useEffect(() => {
    if (!SessionManager.isLogin()) return undefined;
    let shown: readonly unknown[] = [];
    const show = () => {
      const accounts = ownAccounts();
      // The next steps announce the same accounts again.
      const areNew = accounts.some((part, place) => part !== shown[place]);
      if (!areAccountsLoaded() || !areNew) return;
      shown = accounts;
      void lists.renew();
    };
    show();
    askForMissingAccounts();
    const topics = [OBSERVER_TOPICS.USER_CARD_ITEMS, OBSERVER_TOPICS.USER_DEPOSIT_ITEMS];
    const subscription = subscribe(topics, show);
    // With the accounts, the lists are shown anew.
    const stopWatching = onOutdated(askForMissingAccounts);
    return () => {
      subscription.unsubscribe();
      stopWatching();
      lists.forget();
    };
  }, [lists]);
  const retry = () => {
    askForMissingAccounts();
    return lists.show();
  };
  return {...useObservable(lists), show: lists.show, retry};
};
