import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {errorRecordOf} from './ServiceError';

type Waiting = (isGiven: boolean) => void;

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** A list (perhaps an empty one) while the customer is being asked for the password, otherwise null. */
    waitForLoginServices: Waiting[];
  }
}

const getWaiting = (): Waiting[] | undefined => GlobalStore.get(KEYS.WAIT_FOR_LOGIN_SERVICES) ?? undefined;

/**
 * True while the customer is being asked for the password, because the session has ended. Anybody may hold the phone
 * then: open nothing that shows the customer's data.
 */
export const isAwaitingPassword = (): boolean => getWaiting() !== undefined;

/** Call when the password is asked for. From now on `afterPassword` makes its actions wait. */
export const passwordAsked = (): void => {
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: getWaiting() ?? []});
};

/**
 * Runs the action at once or, while the customer is being asked for the password, afterwards; a logout drops it. The
 * action gets false if the password could not be asked for: a new request to the bank would fail again. The same
 * function waits only once.
 */
export const afterPassword = (action: Waiting): void => {
  const waiting = getWaiting();
  if (!waiting) return action(true);
  GlobalStore.set({
    key: KEYS.WAIT_FOR_LOGIN_SERVICES,
    value: [...waiting.filter(other => other !== action), action],
  });
};

/** Whether this function waits for the password. */
export const waitsForPassword = (action: Waiting): boolean => getWaiting()?.includes(action) ?? false;

/** Refusals that came after the customer had entered the password: what had expired was the session before. */
const lateRefusals = new WeakSet<object>();

export const rememberLateRefusal = (error: object): void => void lateRefusals.add(error);

/**
 * True when a request that only reads failed because the session had expired, and the customer has entered the password
 * since: send it again. Waits while the customer is being asked for it.
 */
export const hasSessionAgain = async (error: unknown): Promise<boolean> => {
  if (errorRecordOf(error).key !== KEYS.SESSION_EXPIRE_ERROR) return false;
  return isAwaitingPassword() ? new Promise<boolean>(afterPassword) : lateRefusals.has(error as object);
};

const endWaiting = (isGiven: boolean): void => {
  const waiting = getWaiting() ?? [];
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: null});
  for (const action of waiting) action(isGiven);
};

/** Runs the actions that waited. Failed requests are not sent again by themselves: one could be a payment. */
export const passwordGiven = (): void => endWaiting(true);

/** Call when the password screen can't be shown: the actions that waited run all the same. */
export const passwordNotAsked = (): void => endWaiting(false);
