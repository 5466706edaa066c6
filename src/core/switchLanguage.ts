import {forceRtl} from '../platform/layoutDirection';
import {restartApp} from '../platform/restart';
import {storage} from '../store/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../store/constants/asyncStorageKeys';
import type {LanguageEntry} from '../store/GlobalStore';

/** Starts the app anew in the language. Fails, and changes nothing, when the device can't keep the choice. */
export const switchLanguage = async ({locale, isRtl, direction}: LanguageEntry): Promise<void> => {
  const rtl = isRtl ?? direction === 'RTL';
  await storage.multiSet([
    [STORED.CURRENT_LOCALE, locale],
    [STORED.IS_RTL, String(rtl)],
  ]);
  forceRtl(rtl);
  await restartApp();
};
