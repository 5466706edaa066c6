import configuration from 'build/configuration';
import type {Position} from '../../../platform/location';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {number, record} from '../../../util/readers';
import {decodeJsonString} from '../../../util/texts';

/** The address of the map's style: the build's own if it is an https address, otherwise a path on the bank's server. */
export const mapAddress = (): string => {
  const address = configuration.MAP_STYLE.replace(
    '{language}',
    GlobalStore.get(KEYS.CURRENT_LOCALE) ?? configuration.DEFAULT_LANGUAGE,
  ).replace('{key}', encodeURIComponent(configuration.MAPBOX_API_KEY));
  return /^https:/.test(address) ? address : `${GlobalStore.get(KEYS.SERVER_URL) ?? ''}${address}`;
};

const readRegion = record<Position>({latitude: number, longitude: number}, {});

/** Where the map opens. */
export const initialRegion = (): Position =>
  readRegion(decodeJsonString(configuration.INITIAL_REGION)) ?? {latitude: 0, longitude: 0};
