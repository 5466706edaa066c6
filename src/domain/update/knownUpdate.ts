import type {UpdateInfo} from '../../server/UpdateInfo';
import {appIsOtp} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    updateInfo: UpdateInfo;
    otpUpdateInfo: UpdateInfo;
  }
}

/** The app for one-time passwords keeps it under a key of its own. */
const KEY = appIsOtp() ? KEYS.OTP_UPDATE_INFO : KEYS.UPDATE_INFO;

/** What the bank has said of a newer version. */
export const getUpdateInfo = (): UpdateInfo | null | undefined => GlobalStore.get(KEY);

export const setUpdateInfo = (update?: UpdateInfo): void => {
  GlobalStore.set({key: KEY, value: update});
};

/** The app must be updated before anything else. */
export const isUpdateForced = (): boolean => getUpdateInfo()?.forceUpdate === true;
