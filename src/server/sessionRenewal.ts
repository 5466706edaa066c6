import {i18n} from '../i18n/i18n';
import {closeModal} from '../store/eventEmitter';
import {getCurrentScreen} from '../store/screenInView';
import {unknownError} from './errors';
import {exchangeJson} from './exchange';
import {addPendingCall, clearPendingCalls, hasPendingCalls, type PendingServiceCall} from './pendingCalls';
import type {ServerAnswer} from './ServerAnswer';
import {SessionManager} from './SessionManager';
import type {UpdateInfo} from './UpdateInfo';

/** Opens a session for somebody who has not logged in; the answer's "set-cookie" carries it. */
export const openSession = (): Promise<ServerAnswer<{update?: UpdateInfo} | undefined>> =>
  exchangeJson({method: 'GET', path: 'login/session', headers: {}});

/** Answers false when a login, a logout or a start has changed the session meanwhile: theirs is the newer one. */
const renewSession = async (): Promise<boolean> => {
  const expired = SessionManager.getSession();
  const {headers} = await openSession();
  if (SessionManager.getSession() !== expired) return false;
  const cookies = headers['set-cookie'];
  if (!cookies?.length) throw unknownError();
  await SessionManager.setAndResetSession(cookies);
  return true;
};

/** The renewal under way, before login. */
let renewal: Promise<boolean> | undefined;

/** Asks for the password over whatever the customer is doing, which is still there afterwards. */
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
 * Before login a new session is opened silently, and the method makes the request anew: its answer is the result.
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
  const repeat = method as ((...args: unknown[]) => Promise<ServerAnswer<Data>>) | undefined;
  renewal = renewSession();
  try {
    return (await renewal) ? repeat?.(...methodParams, scope) : undefined;
  } finally {
    renewal = undefined;
    clearPendingCalls();
  }
};

/** So many new sessions in a row may expire at once before a call gives up. */
const MOST_RENEWALS = 3;
let renewalsInARow = 0;

/** The server has accepted a call. */
export const confirmSession = (): void => {
  renewalsInARow = 0;
};

/** What becomes of a call that met an expired session: the answer of its repetition, or a failure. */
export const handleExpiredSession = async <Data>(
  error: unknown,
  session: string | null | undefined,
  call: PendingServiceCall<Data>,
): Promise<ServerAnswer<Data>> => {
  const isLogin = SessionManager.isLogin();
  const isOfEarlierSession = (session ?? undefined) !== SessionManager.getSession();
  if (isOfEarlierSession || (isLogin && SessionManager.isTemporarySession())) throw error;

  const isUnderWay = isLogin ? hasPendingCalls() : renewal !== undefined;
  if (!isLogin && !isUnderWay && ++renewalsInARow > MOST_RENEWALS) {
    renewalsInARow = 0;
    throw error;
  }
  addPendingCall(call);
  if (isUnderWay) await renewal?.catch(() => undefined);
  else {
    const answer = await getSessionAndTryAgain(call.scope, call.method, ...call.methodParams);
    if (answer) return answer;
  }
  throw error;
};
