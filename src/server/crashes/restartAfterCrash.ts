import configuration from 'build/configuration';
import {i18n, loadTexts} from '../../i18n/i18n';
import {restartApp} from '../../platform/restart';
import {storage, type StorageKey} from '../../store/storage';
import {showSystemAlert} from '../../platform/systemAlert';
import {within} from '../../platform/within';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type Locale} from '../../store/GlobalStore';

/** After a second crash within this time, in milliseconds, the app would probably crash again and again. */
const SOON = 60_000;

const crashedLately = async (): Promise<boolean> => {
  const now = Date.now();
  const last = Number(await storage.getItem(STORED.LAST_CRASH));
  await storage.setItem(STORED.LAST_CRASH, String(now));
  return Math.abs(now - last) < SOON;
};

/** The bank's menus and texts are used at every start, so they may be the cause. The next start loads them again. */
const forgetMenusAndWording = async (): Promise<void> => {
  const keys = await storage.getAllKeys();
  const isCause = (key: string): key is StorageKey =>
    key === STORED.LOGIN_MENU_LIST || key.includes(`_${STORED.LANGUAGE_CHANGE_LIST}`);
  await storage.multiRemove(keys.filter(isCause));
};

const askToRestart = async (): Promise<void> => {
  // The app may have crashed before it knew its language, or had the texts of it.
  const locale =
    GlobalStore.get(KEYS.CURRENT_LOCALE) ??
    GlobalStore.get(KEYS.DEFAULT_LOCALE) ??
    (configuration.DEFAULT_LANGUAGE as Locale);
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: locale});
  await loadTexts(locale);
  showSystemAlert({
    title: i18n('crashReporter.title'),
    message: i18n('exceptions.Exception'),
    buttonLabel: i18n('crashReporter.restart'),
    onPress: () => void restartApp(),
  });
};

/** Restarts the app. After a second crash in a short time, or if the time can't be stored, asks the customer first. */
export const restartAfterCrash = async (): Promise<void> => {
  const isRepeated = await within(2000, crashedLately()).catch(() => true);
  if (!isRepeated) return restartApp().catch(askToRestart);
  await within(2000, forgetMenusAndWording()).catch(() => undefined);
  await askToRestart();
};
