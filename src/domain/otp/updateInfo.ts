import type {UpdateInfo} from '../../server/UpdateInfo';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    otpUpdateInfo: UpdateInfo;
  }
}

/** What the bank said of a newer version when the app for one-time passwords last asked. */
export const getUpdateInfo = (): UpdateInfo | null | undefined => GlobalStore.get(KEYS.OTP_UPDATE_INFO);

/** The app for one-time passwords must be updated before anything else. */
export const isForceUpdateAvailable = (): boolean => getUpdateInfo()?.forceUpdate === true;

export const setUpdateInfo = (update?: UpdateInfo): void => {
  GlobalStore.set({key: KEYS.OTP_UPDATE_INFO, value: update});
};
