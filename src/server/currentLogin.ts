import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {SessionManager} from './SessionManager';

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** An empty object that identifies one login. The next login gets another one. */
    currentLogin: object;
  }
}

/** A login lasts until the logout: a session that is renewed by the password belongs to the same one. */
export const getCurrentLogin = (): object | undefined => {
  if (!SessionManager.isLogin()) return undefined;
  const known = GlobalStore.get(KEYS.CURRENT_LOGIN);
  if (known) return known;
  const login = {};
  GlobalStore.set({key: KEYS.CURRENT_LOGIN, value: login});
  return login;
};

let droppedAnswers = 0;

/**
 * Returns a function that says whether `beforeLogin` has dropped an answer since this call. The promise of a dropped
 * answer never settles: stop waiting for it.
 */
export const watchForDroppedAnswers = (): (() => boolean) => {
  const before = droppedAnswers;
  return () => droppedAnswers !== before;
};

/**
 * Passes on an answer that was requested without a login. If somebody has logged in meanwhile, the answer is dropped
 * and the promise never settles.
 */
export const beforeLogin = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
  if (!SessionManager.isLogin()) {
    await request.catch(() => undefined);
    if (SessionManager.isLogin()) {
      droppedAnswers++;
      return new Promise(() => undefined);
    }
  }
  return request;
};

/**
 * Passes on an answer only to the customer who was logged in when it was requested. After their logout the promise
 * never settles.
 */
export const whileLoggedIn = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
  const login = getCurrentLogin();
  if (login) {
    await request.catch(() => undefined);
    if (getCurrentLogin() !== login) return new Promise(() => undefined);
  }
  return request;
};
