import configuration from 'build/configuration';
import type {ServerAnswer} from '../../server/ServerAnswer';
import {beforeLogin} from '../../server/currentLogin';
import {SessionManager} from '../../server/SessionManager';
import {Services} from '../../server/Services';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getAndSaveLanguagesAndCalendars} from './languages';
import {completeConfig, storeEntries} from './serverConfigurationFields';
import {keepStored} from './storedValues';

/**
 * Stores the three menus; the one of the login page also on the device, for the next start. The bank may send that one
 * only before a login: then it stays.
 */
export const cacheMenuItems = (answer: ServerAnswer): void => {
  const {LoginMenus, DrawerMenus, HomeMenus} = completeConfig(answer.data).menuList;
  if (LoginMenus?.length || !SessionManager.isLogin()) {
    void keepStored(STORED.LOGIN_MENU_LIST, JSON.stringify(LoginMenus));
    GlobalStore.set({key: KEYS.LOGIN_MENU_LIST, value: LoginMenus});
  }
  GlobalStore.multiSet([
    {key: KEYS.DRAWER_MENU_LIST, value: DrawerMenus},
    {key: KEYS.HOME_MENU_LIST, value: HomeMenus},
  ]);
};

/** Puts a configuration in force. Before login and after it the same fields come, with different values. */
export const onConfigListResponseReceived = async (answer: ServerAnswer): Promise<void> => {
  const config = completeConfig(answer.data);
  cacheMenuItems(answer);
  getAndSaveLanguagesAndCalendars(answer);
  GlobalStore.multiSet(storeEntries(config));
  await Promise.all([
    keepStored(STORED.INTERNAL_OTP_ENABLED, JSON.stringify(config.internalOtpEnabled)),
    keepStored(STORED.DEPOSIT_PATTERN, config.user.depositPattern),
    keepStored(STORED.COUNTRY_CODE, config.countryCode),
  ]);
};

export const getIntegrateConfigList = async (): Promise<ServerAnswer> => {
  const answer = await beforeLogin(Services.getConfigList(configuration.APP_TYPE));
  await onConfigListResponseReceived(answer);
  return answer;
};
