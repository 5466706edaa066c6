import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, type Message, type Topic} from '../../store/topics';
import {getCachedCards, loadCards} from './allCards';
import {BalanceUtils} from './BalanceUtils';
import {deposits, ownCards} from './CachedList';
import {knownDeposits, loadDeposits} from './loadDeposits';

/** A component that removes its subscriptions itself on unmount. */
interface Subscriber {
  subscribe<T extends Topic>(topics: readonly T[], handler: (message: Message<T>) => void): void;
}

/**
 * Loads the deposits first, because each card shows the balance of its deposit. Screens read the results, and errors,
 * from the caches.
 */
const loadCardsAfter = async (loadingDeposits: Promise<unknown>): Promise<void> => {
  await loadingDeposits.catch(() => undefined);
  await loadCards();
};

/** Loading the deposits and cards for the home screen, and waiting for that in other places. */
export const AccountUtils = {
  loadDepositsAndCardsFromServer: (): void => void loadCardsAfter(loadDeposits({}, true)),

  /**
   * Loads again what has expired. Asks for the balances first: they come soonest, and if the session has ended or the bank
   * is out of reach, nothing else is asked for in vain.
   */
  renewDepositsAndCards: (): void =>
    void BalanceUtils.refreshBalances().then(
      () => loadCardsAfter(knownDeposits()),
      () => undefined,
    ),

  /** Call after something that may have opened an account or moved money: both lists are loaded again when needed. */
  expire: (): void => {
    deposits.expire();
    ownCards.expire();
  },

  /** Subscribes only until the list has been loaded once. After that, read it from the cache. */
  subscribeForDeposits: (
    component: Subscriber,
    handler: (message: Message<typeof OBSERVER_TOPICS.USER_DEPOSIT_ITEMS>) => void,
  ): void => {
    if (SessionManager.isLogin() && !deposits.state.initialized)
      component.subscribe([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], handler);
  },

  subscribeForCards: (
    component: Subscriber,
    handler: (message: Message<typeof OBSERVER_TOPICS.USER_CARD_ITEMS>) => void,
  ): void => {
    if (SessionManager.isLogin() && !getCachedCards().initialized)
      component.subscribe([OBSERVER_TOPICS.USER_CARD_ITEMS], handler);
  },
};
