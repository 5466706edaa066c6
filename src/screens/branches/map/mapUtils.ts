import configuration from 'build/configuration';
import type {Position} from '../../../platform/location';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';

/** The bank gives the names of its branches in its own language and in a foreign one. */
export const getNameKey = (): 'name' | 'foreignName' =>
  GlobalStore.get(KEYS.CURRENT_LOCALE) === configuration.DEFAULT_LANGUAGE ? 'name' : 'foreignName';

/** Whether there is such a place on the earth. */
export const latLngIsValid = (latlng?: Partial<Position>): latlng is Position => {
  const {latitude = NaN, longitude = NaN} = latlng ?? {};
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
};

/** The same record, without the blanks that some servers leave around the names of its fields. */
export const resolveObject = (item: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(item).map(([name, value]) => [name.trim(), value as unknown]));
