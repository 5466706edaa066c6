import {ServiceError} from '../../server/ServiceError';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {appIsOtp} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {readUpdateInfo} from '../configuration/readConfiguration';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    updateInfo: UpdateInfo;
  }
}

const KEY = appIsOtp() ? KEYS.OTP_UPDATE_INFO : KEYS.UPDATE_INFO;

/** What the bank has said of a newer version. */
export const getUpdateInfo = (): UpdateInfo | null | undefined => GlobalStore.get(KEY);

/** Store an update before its prompt opens. */
export const keepUpdate = (update: UpdateInfo): void => {
  GlobalStore.set({key: KEY, value: readUpdateInfo(update)});
};

/** The app must be updated before anything else. */
export const isUpdateForced = (): boolean => getUpdateInfo()?.forceUpdate === true;

/** Keeps what an answer, or the response of a failure, says of a newer version; false when it says nothing. */
export const checkForUpdate = (answer?: {data?: {update?: UpdateInfo}}): boolean => {
  const update = readUpdateInfo(answer?.data?.update);
  if (!update) return false;
  keepUpdate(update);
  return true;
};

/** What a refusal says of a newer version: the bank may refuse an app because it is too old. */
export const getDemandedUpdate = (failure: unknown): UpdateInfo | undefined =>
  failure instanceof ServiceError ? readUpdateInfo(failure.response.data.update) : undefined;
