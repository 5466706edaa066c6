import {GLOBAL_STORE_KEYS as KEYS} from './constants/globalStoreKeys';
import type {CurrentScreen} from './CurrentScreen';
import {GlobalStore} from './GlobalStore';

/** The screen that appeared last: through it, code without a screen navigates and shows notices. */
export const getCurrentScreen = (): CurrentScreen | null | undefined => GlobalStore.get(KEYS.SCREEN_SCOPE);

/**
 * Call this before a request to the bank. When the answer is there, the returned function tells whether the customer is
 * still on the same screen: if not, don't open or show anything.
 */
export const rememberScreen = (): (() => boolean) => {
  const screen = getCurrentScreen();
  return () => getCurrentScreen() === screen;
};

/** True while the layout runs from right to left. */
export const isRtl = (): boolean => GlobalStore.get(KEYS.IS_RTL) === true;
