import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {SessionManager} from './SessionManager';

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** Stands for one login and tells nothing of it: the next login has another. */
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

let voidAnswers = 0;

/** For whoever waits for such answers as follow here: tells whether one of them has become void since. */
export const watchForVoidAnswers = (): (() => boolean) => {
  const before = voidAnswers;
  return () => voidAnswers !== before;
};

/** The answer to whoever had not logged in yet; after a login it is void, and the promise never settles. */
export const beforeLogin = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
  if (!SessionManager.isLogin()) {
    await request.catch(() => undefined);
    if (SessionManager.isLogin()) {
      voidAnswers++;
      return new Promise(() => undefined);
    }
  }
  return request;
};

/**
 * What was asked for a customer who is logged in reaches only them. After their logout the promise never settles:
 * whoever waited for it has gone.
 */
export const whileLoggedIn = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
  const login = getCurrentLogin();
  if (login) {
    await request.catch(() => undefined);
    if (getCurrentLogin() !== login) return new Promise(() => undefined);
  }
  return request;
};
