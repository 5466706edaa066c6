import type {Position} from '../../../platform/location';
import {storage} from '../../../store/storage';
import {Services} from '../../../server/Services';
import type {MapBranch} from '../../../server/services/branches';
import {ASYNC_STORAGE_KEYS as KEYS} from '../../../store/constants/asyncStorageKeys';
import {isRecord, listOf, number, record, text, type Reader} from '../../../util/readers';
import {decodeJsonString} from '../../../util/texts';
import {latLngIsValid, resolveObject} from './mapUtils';
import {requireAnswer} from '../../../server/errors';

/** A pin on the map. A cash machine has only coordinates. */
export interface MapMarker extends Partial<Omit<MapBranch, keyof Position>> {
  latlng: Position;
}

/** What the map shows: one of the two. */
export type MapLayer = 'branch' | 'atm';

const KEPT = {
  branch: {hash: KEYS.MAP_BRANCH_HASH_CODE, list: KEYS.MAP_BRANCH_List},
  atm: {hash: KEYS.MAP_ATM_HASH_CODE, list: KEYS.MAP_ATM_List},
} as const;

const markerFields = record<MapMarker>(
  {latlng: record<Position>({latitude: number, longitude: number}, {})},
  {name: text, foreignName: text, code: text, address: text, phoneNumber: text, faxNumber: text},
);

const readMarker: Reader<MapMarker> = value => {
  const marker = isRecord(value) ? markerFields(resolveObject(value)) : undefined;
  return latLngIsValid(marker?.latlng) ? marker : undefined;
};

const readMarkers = (list: unknown): MapMarker[] => listOf(readMarker)(list) ?? [];

/** The form in which the device keeps what the bank has sent. */
const toKept = (layer: MapLayer, item: {latitude?: unknown; longitude?: unknown}): object[] => {
  const [latitude, longitude] = [number(item.latitude), number(item.longitude)];
  if (latitude === undefined || longitude === undefined) return [];
  const latlng = {latitude, longitude};
  return [layer === 'branch' ? {...item, latlng} : {latlng}];
};

/** Writes the hash last, so that a stored hash always has its list. */
const keep = async (keys: (typeof KEPT)[MapLayer], list: object[], hash: string): Promise<void> => {
  await storage.setItem(keys.list, JSON.stringify(list));
  await storage.setItem(keys.hash, hash);
};

/** What the device keeps of a layer, and the hash by which the bank tells whether it is still the same. */
export interface KeptLayer {
  markers: MapMarker[];
  hash?: string | null;
}

/**
 * The hash is used only together with a stored list: without one, the answer "unchanged" would leave the map empty for
 * ever.
 */
export const loadKept = async (layer: MapLayer): Promise<KeptLayer> => {
  const {list, hash} = KEPT[layer];
  // Android stores a text of any length, but can't read one above 2 MB.
  const kept = await storage.getItem(list).catch(() => null);
  const markers = readMarkers(decodeJsonString(kept));
  return markers.length > 0 ? {markers, hash: await storage.getItem(hash)} : {markers};
};

const NO_CONTENT = 204;

/** Loads the pins of a layer. If the request fails, returns the stored ones; undefined if the bank has no list. */
export const loadMarkers = async (layer: MapLayer, kept: KeptLayer): Promise<MapMarker[] | undefined> => {
  try {
    const ask = layer === 'branch' ? Services.getMapBranchList : Services.getMapAtmList;
    const {data, status} = await ask({hash: kept.hash});
    if (status === NO_CONTENT) return undefined;
    const list = requireAnswer(listOf(item => (isRecord(item) ? item : undefined))(data.content)).flatMap(
      item => toKept(layer, item),
    );
    const current = text(data.hash);
    if (current) await keep(KEPT[layer], list, current).catch(() => undefined);
    return readMarkers(list);
  } catch (error) {
    if (kept.markers.length > 0) return kept.markers;
    throw error;
  }
};
