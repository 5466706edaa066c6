import {CryptoDigestAlgorithm, digestStringAsync} from 'expo-crypto';
import {cookies} from '../platform/cookies';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {unknownError} from './errors';
import type {LoginParams} from './LoginParams';

const setSession = (session: string): void => {
  GlobalStore.set({key: KEYS.SESSION_ID, value: session});
};

const getSession = (): string | undefined => GlobalStore.get(KEYS.SESSION_ID) || undefined;

/** A new session begins without anything that was left before it. Requests themselves neither send nor store cookies. */
const resetCookies = async (): Promise<void> => {
  try {
    await cookies.clear();
  } catch {
    throw unknownError();
  }
};

/** The bank's session and whether a customer is logged in. */
export const SessionManager = {
  resetCookies,
  setSession,
  getSession,
  hasSession: (): boolean => getSession() !== undefined,

  /** Takes the "set-cookie" values of an answer as the new session. */
  setAndResetSession: (setCookie: readonly string[]): Promise<void> => {
    setSession(setCookie.join(';'));
    return resetCookies();
  },

  isLogin: (): boolean => Object.keys(GlobalStore.get(KEYS.LOGIN_PARAMS) ?? {}).length > 0,
  getLoginParams: (): LoginParams | null | undefined => GlobalStore.get(KEYS.LOGIN_PARAMS),

  /** Marks the customer as logged out. It doesn't end the session at the bank. */
  clearSessionData: (): void => {
    GlobalStore.multiSet([
      {key: KEYS.LOGIN_PARAMS, value: null},
      {key: KEYS.CURRENT_LOGIN, value: null},
      {key: KEYS.IS_TEMPORARY_SESSION, value: false},
    ]);
  },

  /** True while a login waits for its second step. */
  isTemporarySession: (): boolean => GlobalStore.get(KEYS.IS_TEMPORARY_SESSION) === true,

  /** Tells sessions apart in a crash report without giving anything of them away. */
  getMaskedSession: async (): Promise<string> => {
    const session = getSession();
    const digest = session ? await digestStringAsync(CryptoDigestAlgorithm.SHA256, session) : '';
    return `*SEMIENCRYPTED:${digest.slice(0, 8)}`;
  },
};
