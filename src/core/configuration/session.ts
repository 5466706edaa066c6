import type {ServerAnswer} from '../../server/ServerAnswer';
import {Services} from '../../server/Services';
import {ServiceError} from '../../server/ServiceError';
import {SessionManager} from '../../server/SessionManager';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {readUpdateInfo} from './bankValues';
import {preferencesReady} from './clientConfiguration';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    updateInfo: UpdateInfo;
  }
}

/** What the bank has said of a newer version. */
export const getUpdateInfo = (): UpdateInfo | null | undefined => GlobalStore.get(KEYS.UPDATE_INFO);

/** The app must be updated before anything else. */
export const isUpdateForced = (): boolean => getUpdateInfo()?.forceUpdate === true;

/** Keeps what an answer, or the response of a failure, says of a newer version; false when it says nothing. */
export const checkForUpdate = (answer?: {data?: {update?: UpdateInfo}}): boolean => {
  const update = readUpdateInfo(answer?.data?.update);
  if (!update) return false;
  GlobalStore.set({key: KEYS.UPDATE_INFO, value: update});
  return true;
};

type SessionAnswer = Awaited<ReturnType<typeof Services.cardLogin>>;

/** Whoever has logged in meanwhile, or proven to be the owner of a card, keeps the session in which they did. */
const takeAnonymousSession = ({headers}: ServerAnswer, replaced: string | undefined): void => {
  const cookies = headers['set-cookie'];
  const isWanted = SessionManager.getSession() === replaced && !SessionManager.isLogin();
  if (cookies && isWanted && !isUpdateForced()) void SessionManager.setAndResetSession(cookies);
};

/**
 * Opens a session without a customer. A demand to update the app first is an outcome, not a failure; the caller
 * finds it with `isUpdateForced`.
 */
export const getCardSession = async (): Promise<SessionAnswer | ServiceError> => {
  const replaced = SessionManager.getSession();
  await preferencesReady();
  try {
    const answer = await Services.cardLogin();
    checkForUpdate(answer);
    takeAnonymousSession(answer, replaced);
    return answer;
  } catch (failure) {
    if (!(failure instanceof ServiceError)) throw failure;
    checkForUpdate(failure.response);
    if (failure.response.data.update?.forceUpdate !== true) throw failure;
    return failure;
  }
};
