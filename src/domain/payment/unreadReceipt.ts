import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** In milliseconds since 1970. */
    receiptOpened: number;
  }
}

/** In milliseconds. */
const TIME_TO_READ = 5000;

/** The receipt of a payment that has just been made. */
export const receiptOpens = (): void => {
  GlobalStore.set({key: KEYS.RECEIPT_OPENED, value: Date.now()});
};

/** Whether the customer had no time to read the latest one before something came to lie over it. */
export const isReceiptUnread = (coveredSince: number): boolean =>
  (GlobalStore.get(KEYS.RECEIPT_OPENED) ?? 0) > coveredSince - TIME_TO_READ;
