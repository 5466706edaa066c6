import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

/** A call that may meet an expired session. */
export interface PendingServiceCall {
  path: string;
  /** Before login it is made again by itself. */
  isRepeatable: boolean;
}

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** While there are any, the customer is being asked for the password. */
    waitForLoginServices: PendingServiceCall[];
  }
}

const getPendingCalls = (): PendingServiceCall[] => GlobalStore.get(KEYS.WAIT_FOR_LOGIN_SERVICES) ?? [];

export const hasPendingCalls = (): boolean => getPendingCalls().length > 0;

export const addPendingCall = (call: PendingServiceCall): void => {
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: [...getPendingCalls(), call]});
};

export const clearPendingCalls = (): void => {
  GlobalStore.set({key: KEYS.WAIT_FOR_LOGIN_SERVICES, value: []});
};
