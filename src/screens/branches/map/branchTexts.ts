import {i18n} from '../../../i18n/i18n';
import {getNameKey} from './mapUtils';
import type {MapMarker} from './markers';

/** The name in the customer's language if there is one, otherwise in the other language. */
export const nameOf = (marker: MapMarker): string | undefined =>
  marker[getNameKey()] ?? marker.name ?? marker.foreignName;

export const titleOf = (marker: MapMarker): string =>
  [nameOf(marker), marker.code && `${i18n('branch.code')}: ${marker.code}`].filter(Boolean).join(' - ');
