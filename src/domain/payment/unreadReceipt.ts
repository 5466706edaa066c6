import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** When the latest receipt of a payment opened, in milliseconds since 1970. */
    receiptOpened: number;
  }
}

/** How long a customer needs to read a receipt, in milliseconds. */
const TIME_TO_READ = 5000;

/** Call when the receipt of a new payment opens. */
export const rememberReceiptOpened = (): void => {
  GlobalStore.set({key: KEYS.RECEIPT_OPENED, value: Date.now()});
};

/** True if something covered the latest receipt before the customer had time to read it. */
export const isReceiptUnread = (coveredSince: number): boolean =>
  (GlobalStore.get(KEYS.RECEIPT_OPENED) ?? 0) > coveredSince - TIME_TO_READ;
