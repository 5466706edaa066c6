import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

const change = (by: 1 | -1): void => {
  const count = GlobalStore.get(KEYS.OVERLAY_COUNT) ?? 0;
  GlobalStore.set({key: KEYS.OVERLAY_COUNT, value: Math.max(0, count + by)});
};

/** Tells the rest of the app that the customer is busy with a sheet or an alert. */
export const increaseOverlayCount = (): void => change(1);
export const decreaseOverlayCount = (): void => change(-1);
