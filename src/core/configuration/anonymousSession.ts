import type {ServerAnswer} from '../../server/ServerAnswer';
import {ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {isUpdateForced} from '../../domain/update/knownUpdate';
import {checkForUpdate, getDemandedUpdate} from '../update/updateAnswers';
import {preferencesReady} from './clientConfiguration';

type SessionAnswer = Awaited<ReturnType<typeof Services.cardLogin>>;

/**
 * Takes the session of an answer, unless there is one already: the customer may have logged in, or begun a sign-up in
 * it.
 */
const takeAnonymousSession = ({headers}: ServerAnswer): void => {
  const cookies = headers['set-cookie'];
  const isWanted = !SessionManager.hasSession() && !SessionManager.isLogin();
  if (cookies && isWanted && !isUpdateForced()) void SessionManager.setAndResetSession(cookies);
};

/**
 * Opens a session without a customer. A demand to update the app first is an outcome, not a failure; the caller
 * finds it with `isUpdateForced`.
 */
export const getCardSession = async (): Promise<SessionAnswer | ServiceError> => {
  await preferencesReady();
  try {
    const answer = await Services.cardLogin();
    checkForUpdate(answer);
    takeAnonymousSession(answer);
    return answer;
  } catch (failure) {
    if (!(failure instanceof ServiceError)) throw failure;
    checkForUpdate(failure.response);
    if (!getDemandedUpdate(failure)?.forceUpdate) throw failure;
    return failure;
  }
};
