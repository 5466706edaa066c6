import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import type {ServerAnswer} from './ServerAnswer';

/** Who made a call, and what makes it anew: `method` takes `methodParams`, then `scope`. */
export interface PendingServiceCall<Data = unknown> {
  scope?: unknown;
  method?: (...args: never) => Promise<ServerAnswer<Data>>;
  methodParams: unknown[];
}

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** The calls that met an expired session. While there are any, a new session is on its way. */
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
