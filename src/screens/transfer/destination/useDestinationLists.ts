import {useEffect, useState} from 'react';
import {cardSources, loadCards} from '../../../domain/accounts/allCards';
import {deposits, ownCards} from '../../../domain/accounts/CachedList';
import type {DestinationKind} from '../../../domain/transfers/types';
import {SessionManager} from '../../../server/SessionManager';
import {useObservable} from '../../../store/Observable';
import {OBSERVER_TOPICS, subscribe} from '../../../store/observer';
import {DestinationLists} from './DestinationLists';

const areAccountsLoaded = () => deposits.state.initialized && ownCards.state.initialized;

/** The lists come when the customer's own accounts are there, which may still be on their way. */
export const useDestinationLists = (kinds: readonly DestinationKind[]) => {
  const [lists] = useState(() => new DestinationLists(kinds));
  useEffect(() => {
    if (!SessionManager.isLogin()) return undefined;
    const show = () => {
      if (areAccountsLoaded()) void lists.show();
    };
    show();
    // Nobody else may be asking for them: a card that was blocked without an answer has emptied their list.
    if (!ownCards.state.initialized) void loadCards(cardSources.USER).catch(() => undefined);
    const topics = [OBSERVER_TOPICS.USER_CARD_ITEMS, OBSERVER_TOPICS.USER_DEPOSIT_ITEMS];
    const subscription = subscribe(topics, show);
    return () => {
      subscription.unsubscribe();
      lists.forget();
    };
  }, [lists]);
  return {...useObservable(lists), show: lists.show};
};
