import {readByGet, readByPost} from '../operation';

export interface BranchItem {
  name: string;
  code: string;
  phoneNumber?: string;
  fax?: string;
  address?: string;
  cityName?: string;
}

interface BranchFilter {
  length: number;
  offset: number;
  searchText?: string;
  showVisitableBranches?: boolean;
  currency?: string;
  isForInauguration?: boolean;
  depositType?: string;
}

export const branchList = readByPost<BranchFilter, {branches: BranchItem[]; totalRecordCount: number}>(
  'branch/list',
  ['length', 'offset', 'searchText', 'showVisitableBranches', 'currency', 'isForInauguration', 'depositType'],
);

/** In decimal degrees. */
interface MapPosition {
  latitude: string;
  longitude: string;
}

export interface MapBranch extends MapPosition {
  /** In the bank's default language. */
  name: string;
  /** The name in the other languages. */
  foreignName?: string;
  code: string;
  address?: string;
  phoneNumber?: string;
  faxNumber?: string;
}

interface MapList<Item> {
  content: Item[];
  hash: string;
}

interface KeptMapList {
  hash?: string | null;
}

const toHash = ({hash}: KeptMapList) => ({hash: hash ?? undefined});

/**
 * The map's lists are kept on the device. While the one with this hash is current, the request fails with the
 * status 304; with 204 the bank has none.
 */
export const getMapBranchList = readByGet<KeptMapList, MapList<MapBranch>>('map/branch', toHash);
export const getMapAtmList = readByGet<KeptMapList, MapList<MapPosition>>('map/atm', toHash);
