import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

type Waiting = (isGiven: boolean) => void;

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** A list, also an empty one, for as long as the customer is being asked for the password. */
    waitForLoginServices: Waiting[];
  }
}

const getWaiting = (): Waiting[] | undefined => GlobalStore.get(KEYS.WAIT_FOR_LOGIN_SERVICES) ?? undefined;

/**
 * The session has ended, and the customer is being asked for the password. Until it is given, anybody may hold the
 * phone: nothing of the customer may open.
 */
export const isAwaitingPassword = (): boolean => getWaiting() !== undefined;

/** What wants the customer's attention waits from now on. */
export const passwordAsked = (): void => {
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: getWaiting() ?? []});
};

/**
 * Runs the action at once, or when the customer is no longer being asked for the password; a logout drops it. It learns
 * whether the password was given: who asks the bank again without it meets the same end.
 */
export const afterPassword = (action: Waiting): void => {
  const waiting = getWaiting();
  if (!waiting) return action(true);
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: [...waiting, action]});
};

const endWaiting = (isGiven: boolean): void => {
  const waiting = getWaiting() ?? [];
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: null});
  for (const action of waiting) action(isGiven);
};

/** What waited comes now, but no call that failed is made again by itself: it could be a payment. */
export const passwordGiven = (): void => endWaiting(true);

/** Nobody could be asked for it: what waited is shown all the same. */
export const passwordNotAsked = (): void => endWaiting(false);
