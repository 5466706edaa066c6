import {getCardSession} from './configuration/anonymousSession';
import {initClientConfigs, preferencesReady} from './configuration/clientConfiguration';
import {getAndSaveLanguagesAndCalendars} from './configuration/languages';
import {getPermissions} from './configuration/permissions';
import {
  cacheMenuItems,
  getIntegrateConfigList,
  onConfigListResponseReceived,
} from './configuration/serverConfiguration';
import {init, initServerConfigsAndPermissions} from './configuration/start';
import {CheckForAppCachedResources} from './configuration/translationOverrides';
import {checkForUpdate} from './update/updateAnswers';

/** What the app knows before its first screen, from the build, the device and the bank. */
export const AppConfiguration = {
  init,
  initClientConfigs,
  preferencesReady,
  CheckForAppCachedResources,
  initServerConfigsAndPermissions,
  getCardSession,
  checkForUpdate,
  getIntegrateConfigList,
  onConfigListResponseReceived,
  cacheMenuItems,
  getAndSaveLanguagesAndCalendars,
  getPermissions,
};
