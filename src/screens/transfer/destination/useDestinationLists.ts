import {useEffect, useState} from 'react';
import {DepositUtils} from '../../../domain/accounts/DepositUtils';
import {CardUtils} from '../../../domain/accounts/CardUtils';
import type {DestinationKind} from '../../../domain/transfers/types';
import {SessionManager} from '../../../server/SessionManager';
import {useObservable} from '../../../store/Observable';
import {OBSERVER_TOPICS, subscribe} from '../../../store/observer';
import {DestinationLists} from './DestinationLists';

const areAccountsLoaded = () =>
  DepositUtils.getDepositsFromCache().initialized &&
  CardUtils.getAfterLoginCardsFromCache('user').initialized;

/** The lists come when the customer's own accounts are there, which may still be on their way. */
export const useDestinationLists = (kinds: readonly DestinationKind[]) => {
  const [lists] = useState(() => new DestinationLists(kinds));
  useEffect(() => {
    if (!SessionManager.isLogin()) return undefined;
    const show = () => {
      if (areAccountsLoaded()) void lists.show();
    };
    show();
    const topics = [OBSERVER_TOPICS.USER_CARD_ITEMS, OBSERVER_TOPICS.USER_DEPOSIT_ITEMS];
    const subscription = subscribe(topics, show);
    return () => {
      subscription.unsubscribe();
      lists.forget();
    };
  }, [lists]);
  return {...useObservable(lists), show: lists.show};
};
