import {CrashReporter} from '../../server/CrashReporter';
import {beforeLogin} from '../../server/currentLogin';
import type {MenuItem} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {removeSharedFiles} from '../sharedFiles';
import {isUpdateForced} from '../../domain/update/knownUpdate';
import {getCardSession} from './anonymousSession';
import {getPermissions} from './permissions';
import {getIntegrateConfigList} from './serverConfiguration';

declare module '../../store/topics' {
  interface TopicData {
    loginMenus: MenuItem[] | null | undefined;
  }
}

/** The app writes nothing to the console of a customer's phone; what goes wrong is shown or reported. */
const silenceConsole = (): void => {
  if (__DEV__) return;
  const say = () => undefined;
  Object.assign(console, {warn: say, info: say, error: say});
};

/** The first thing that the app does. */
export const init = (): void => {
  silenceConsole();
  CrashReporter.getInstance().init();
  removeSharedFiles().catch(() => undefined);
};

/**
 * Loads what the login page needs from the bank, in this order. If the bank demands an update, it loads nothing more.
 */
export const initServerConfigsAndPermissions = async (): ReturnType<typeof getCardSession> => {
  const session = await beforeLogin(getCardSession());
  if (isUpdateForced()) return session;
  await getIntegrateConfigList();
  await getPermissions();
  publish([OBSERVER_TOPICS.LOGIN_MENUS], GlobalStore.get(KEYS.LOGIN_MENU_LIST));
  return session;
};
