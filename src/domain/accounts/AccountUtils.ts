import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, type Message, type Topic} from '../../store/observer';
import {getCachedCards, loadCards} from './allCards';
import {deposits} from './CachedList';
import {loadDeposits} from './loadDeposits';

/** A component that ends its subscriptions itself when it goes. */
interface Subscriber {
  subscribe<T extends Topic>(topics: readonly T[], handler: (message: Message<T>) => void): void;
}

/** Deposits come first: each card shows the balance of its deposit. Screens find the outcome in the caches. */
const loadDepositsAndCards = async (): Promise<void> => {
  await loadDeposits({}, true).catch(() => undefined);
  await loadCards();
};

/** What the home screen starts, and how others wait for it. */
export const AccountUtils = {
  loadDepositsAndCardsFromServer: (): void => void loadDepositsAndCards(),

  /** Listens only while the first load is still to come; after it, the cache has the list. */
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
