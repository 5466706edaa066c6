import {i18n} from '../i18n/i18n';
import {closeOverlays} from '../store/eventEmitter';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {getCurrentScreen} from '../store/screenInView';
import {isAwaitingPassword, passwordAsked, passwordNotAsked, rememberLateRefusal} from './afterPassword';
import {asOneChange} from './changesUnderWay';
import {unknownError} from './errors';
import {exchangeJson} from './exchange';
import type {ServerAnswer} from './ServerAnswer';
import {errorRecordOf, ServiceError} from './ServiceError';
import {SessionManager} from './SessionManager';
import type {UpdateInfo} from './UpdateInfo';

/** Opens a session for somebody who has not logged in; the answer's "set-cookie" carries it. */
export const openSession = (): Promise<ServerAnswer<{update?: UpdateInfo} | undefined>> =>
  exchangeJson({method: 'GET', path: 'login/session', headers: {}});

/** Replaces the expired session. If a login, a logout or a start has set another one meanwhile, that one stays. */
const renewSession = async (): Promise<void> => {
  const expired = SessionManager.getSession();
  const {headers} = await openSession();
  if (SessionManager.getSession() !== expired) return;
  const cookies = headers['set-cookie'];
  if (!cookies?.length) throw unknownError();
  await SessionManager.setAndResetSession(cookies);
};

/** The renewal in progress, which all requests share. Only used while nobody is logged in. */
let renewal: Promise<void> | undefined;

const renew = (): Promise<void> => (renewal ??= renewSession().finally(() => (renewal = undefined)));

/** For a change that the bank has refused: it was not made, whatever has become of the new session. */
const renewForChange = (): Promise<void> =>
  renew().catch((failure: unknown) => {
    throw failure instanceof ServiceError ? new ServiceError(failure.response) : failure;
  });

/** Asks for the password over whatever the customer is doing, which is still there afterwards. */
const openLoginScreen = (isForGenerator?: boolean): void => {
  closeOverlays();
  setTimeout(() => {
    const screen = getCurrentScreen();
    if (!screen || !SessionManager.isLogin()) return passwordNotAsked();
    screen.navigateTo('kolva-mobileApp.LoginModal', {
      title: i18n('cardServicesScreen.login'),
      isModal: true,
      popGesture: false,
      // The page is dark up to the edge.
      statusBar: {style: 'light', backgroundColor: 'transparent', drawBehind: true},
      passProps: {sessionExpiredOnModal: true, isForGenerator},
    });
  });
};

/** Asks for the password once, however many requests fail because the session has expired. */
export const askForPassword = ({isForGenerator}: {isForGenerator?: boolean} = {}): void => {
  if (isAwaitingPassword()) return;
  passwordAsked();
  openLoginScreen(isForGenerator);
};

/**
 * Sends a request in the current session. If it has expired and nobody is logged in, opens a new session and, if
 * `isRepeatable`, sends the request once more. A customer who is logged in is asked for the password, and the request
 * fails. What a customer has asked for is never sent again after their logout, unless it `outlivesLogin`.
 */
export const getSessionAndTryAgain = async <Answer>(
  {
    isRepeatable,
    isChange,
    outlivesLogin,
  }: {isRepeatable: boolean; isChange?: boolean; outlivesLogin?: boolean},
  send: (session: string | undefined) => Promise<Answer>,
): Promise<Answer> => {
  const session = SessionManager.getSession();
  const endsWithLogin = SessionManager.isLogin() && !outlivesLogin;
  try {
    return await send(session);
  } catch (error) {
    if (errorRecordOf(error).key !== KEYS.SESSION_EXPIRE_ERROR) throw error;
    const isCurrent = SessionManager.getSession() === session;
    if (SessionManager.isLogin()) {
      if (!isCurrent) rememberLateRefusal(error as object);
      else if (!SessionManager.isTemporarySession()) askForPassword();
      throw error;
    }
    // They have logged out meanwhile: a payment from a card would still be accepted, and nobody would learn of it.
    if (endsWithLogin) throw error;
    const sendAgain = async () => {
      if (isCurrent) await (isChange ? renewForChange() : renew());
      // If somebody has logged in meanwhile, don't send the old request in their name.
      if (SessionManager.isLogin() || !isRepeatable) throw error;
      return send(SessionManager.getSession());
    };
    // The customer can't leave while the session is renewed: the change is still to come.
    return isChange && isRepeatable ? asOneChange(sendAgain) : sendAgain();
  }
};
