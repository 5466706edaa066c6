import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

/** A customer's call that met an expired session. It isn't made again by itself, for it could be a payment. */
export interface PendingServiceCall {
  path: string;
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
