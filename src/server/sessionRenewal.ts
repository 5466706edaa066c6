import {i18n} from '../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {closeModal} from '../store/eventEmitter';
import {getCurrentScreen} from '../store/screenInView';
import {unknownError} from './errors';
import {exchangeJson} from './exchange';
import {addPendingCall, clearPendingCalls, hasPendingCalls, type PendingServiceCall} from './pendingCalls';
import type {ServerAnswer} from './ServerAnswer';
import type {ServiceError} from './ServiceError';
import {SessionManager} from './SessionManager';
import type {UpdateInfo} from './UpdateInfo';

/** Opens a session for somebody who has not logged in; the answer's "set-cookie" carries it. */
export const openSession = (): Promise<ServerAnswer<{update?: UpdateInfo} | undefined>> =>
  exchangeJson({method: 'GET', path: 'login/session', headers: {}});

/** So many new sessions in a row may be refused before a call gives up. */
const MOST_RENEWALS = 3;
let renewalsWithoutSuccess = 0;
let renewal: Promise<boolean> | undefined;

/** The server accepts the session. */
export const confirmSession = (): void => {
  renewalsWithoutSuccess = 0;
};

/** Answers false when a login, a logout or a start has changed the session in the meantime: theirs is the newer. */
const renewSession = async (): Promise<boolean> => {
  const expired = SessionManager.getSession();
  const {headers} = await openSession();
  if (SessionManager.getSession() !== expired) return false;
  const cookies = headers['set-cookie'];
  if (!cookies?.length) throw unknownError();
  try {
    await SessionManager.setAndResetSession(cookies);
  } catch {
    throw unknownError();
  }
  return true;
};

/** Opens over whatever the customer is doing, which is still there after the password. */
const openLoginScreen = (): void => {
  closeModal();
  setTimeout(() => {
    const screen = getCurrentScreen();
    if (!screen || !SessionManager.isLogin()) return clearPendingCalls();
    screen.navigateTo('kolva-mobileApp.LoginModal', {
      title: i18n('cardServicesScreen.login'),
      isModal: true,
      popGesture: false,
      passProps: {sessionExpiredOnModal: true},
    });
  });
};

/**
 * A customer who is logged in is asked for the password; nothing is sent again by itself, for it could be a payment.
 * Before login a new session is opened silently and the method makes the request anew: its answer is the result.
 */
export const getSessionAndTryAgain = async <Data>(
  scope: unknown,
  method: PendingServiceCall<Data>['method'],
  ...methodParams: unknown[]
): Promise<ServerAnswer<Data> | undefined> => {
  if (SessionManager.isLogin()) {
    if (!SessionManager.isTemporarySession()) openLoginScreen();
    return undefined;
  }
  renewal = renewSession();
  try {
    const isRenewed = await renewal;
    const repeat = method as ((...args: unknown[]) => Promise<ServerAnswer<Data>>) | undefined;
    return isRenewed ? repeat?.(...methodParams, scope) : undefined;
  } finally {
    clearPendingCalls();
  }
};

/** What becomes of a call that met an expired session: the answer of its repetition, or a failure. */
export const handleExpiredSession = async <Data>(
  error: ServiceError,
  session: string | null | undefined,
  call: PendingServiceCall<Data>,
): Promise<ServerAnswer<Data>> => {
  const isOfEarlierSession = session != null && session !== SessionManager.getSession();
  const isSecondStepOfLogin = SessionManager.isLogin() && SessionManager.isTemporarySession();
  if (isOfEarlierSession || isSecondStepOfLogin) throw error;

  const isFirst = !hasPendingCalls();
  if (isFirst && !SessionManager.isLogin() && ++renewalsWithoutSuccess > MOST_RENEWALS) {
    renewalsWithoutSuccess = 0;
    throw error;
  }
  addPendingCall(call);
  if (isFirst) {
    const answer = await getSessionAndTryAgain(call.scope, call.method, ...call.methodParams);
    if (answer) return answer;
  } else if (!SessionManager.isLogin()) {
    await renewal?.catch(() => undefined);
  }
  throw error;
};
