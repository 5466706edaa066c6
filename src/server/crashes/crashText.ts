import configuration from 'build/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Formats, toGregorianDate} from '../../util/dateFormats';
import {DeviceInfo} from '../DeviceInfo';
import {SessionManager} from '../SessionManager';
import {withoutValues} from './withoutValues';

export interface Crash {
  time: Date;
  isFatal: boolean;
  stack: string;
}

/** The report in the form that the bank's server reads. It accepts only "android" as the platform. */
export const crashText = async ({time, isFatal, stack}: Crash): Promise<string> => {
  const [session, manufacturer] = await Promise.all([
    SessionManager.getMaskedSession(),
    DeviceInfo.getManufacturer(),
  ]);
  const {APP_VERSION_NAME, APP_TYPE} = configuration;
  const crashTime = toGregorianDate(time, Formats.fullDate3);
  const language = GlobalStore.get(KEYS.CURRENT_LOCALE) ?? '';
  return [
    `[${isFatal ? 'FATAL_ERROR' : 'ERROR'}] [Crash Time: ${crashTime}] [${session}]`,
    `[Version: ${APP_VERSION_NAME}] [Platform: android] [AppType: ${APP_TYPE}] [Language: ${language}]`,
    `[Model: ${DeviceInfo.getModel()}] [OS version: ${DeviceInfo.getOsVersion()}] [Manufacturer: ${manufacturer}]`,
    withoutValues(stack),
  ].join('\n');
};
