import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {cookies} from '../platform/cookies';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import type {LoginParams} from './LoginParams';

const setSession = (session: string): void => {
  GlobalStore.set({key: KEYS.SESSION_ID, value: session});
};

const getSession = (): string | undefined => GlobalStore.get(KEYS.SESSION_ID) || undefined;

/** The system's own cookies go: a request carries none but the session that it names itself. */
const resetCookies = (): Promise<void> => cookies.clear();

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

  /** The customer is no longer logged in; the session itself ends at the bank. */
  clearSessionData: (): void => {
    GlobalStore.multiSet([
      {key: KEYS.LOGIN_PARAMS, value: null},
      {key: KEYS.IS_TEMPORARY_SESSION, value: false},
    ]);
  },

  /** True while a login waits for its second step. */
  isTemporarySession: (): boolean => GlobalStore.get(KEYS.IS_TEMPORARY_SESSION) === true,

  /** Tells sessions apart in a crash report without giving anything of them away. */
  getMaskedSession: (): string => {
    const session = getSession();
    return `*SEMIENCRYPTED:${session ? bytesToHex(sha256(utf8ToBytes(session))).slice(0, 8) : ''}`;
  },
};
