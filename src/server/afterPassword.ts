import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {clearPendingCalls, hasPendingCalls} from './pendingCalls';

declare module '../store/GlobalStore' {
  interface GlobalState {
    afterPassword: (() => void)[];
  }
}

/**
 * The session has ended and the customer is being asked for the password. What wants their attention meanwhile waits;
 * a logout drops it.
 */
export const afterPassword = (action: () => void): void => {
  if (!hasPendingCalls()) return action();
  const waiting = GlobalStore.get(KEYS.AFTER_PASSWORD) ?? [];
  GlobalStore.set({key: KEYS.AFTER_PASSWORD, value: [...waiting, action]});
};

/**
 * Or nobody could be asked for it. What waited comes now, but no call that failed is made again by itself: it could be a
 * payment.
 */
export const passwordGiven = (): void => {
  clearPendingCalls();
  const waiting = GlobalStore.get(KEYS.AFTER_PASSWORD) ?? [];
  GlobalStore.set({key: KEYS.AFTER_PASSWORD, value: null});
  for (const action of waiting) action();
};
