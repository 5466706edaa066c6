import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {clearPendingCalls, hasPendingCalls} from './pendingCalls';

type Waiting = (isGiven: boolean) => void;

declare module '../store/GlobalStore' {
  interface GlobalState {
    afterPassword: Waiting[];
  }
}

/**
 * The session has ended and the customer is being asked for the password. What wants their attention meanwhile waits;
 * a logout drops it. It learns whether the password was given: who asks the bank again without it meets the same end.
 */
export const afterPassword = (action: Waiting): void => {
  if (!hasPendingCalls()) return action(true);
  const waiting = GlobalStore.get(KEYS.AFTER_PASSWORD) ?? [];
  GlobalStore.set({key: KEYS.AFTER_PASSWORD, value: [...waiting, action]});
};

const endWaiting = (isGiven: boolean): void => {
  clearPendingCalls();
  const waiting = GlobalStore.get(KEYS.AFTER_PASSWORD) ?? [];
  GlobalStore.set({key: KEYS.AFTER_PASSWORD, value: null});
  for (const action of waiting) action(isGiven);
};

/** What waited comes now, but no call that failed is made again by itself: it could be a payment. */
export const passwordGiven = (): void => endWaiting(true);

/** Nobody could be asked for it: what waited is shown all the same. */
export const passwordNotAsked = (): void => endWaiting(false);
