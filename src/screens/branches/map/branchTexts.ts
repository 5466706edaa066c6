import {i18n} from '../../../i18n/i18n';
import {getNameKey} from './mapUtils';
import type {MapMarker} from './markers';

/** In the customer's language, or else in the other. */
export const nameOf = (marker: MapMarker): string | undefined =>
  marker[getNameKey()] ?? marker.name ?? marker.foreignName;

export const titleOf = (marker: MapMarker): string =>
  [nameOf(marker), marker.code && `${i18n('branch.code')}: ${marker.code}`].filter(Boolean).join(' - ');
