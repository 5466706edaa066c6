import {i18n} from '../../../i18n/i18n';
import {getNameKey} from './mapUtils';
import type {MapMarker} from './markers';

/** Its name in the customer's language, and its code. */
export const titleOf = (marker: MapMarker): string =>
  [marker[getNameKey()], marker.code && `${i18n('branch.code')}: ${marker.code}`].filter(Boolean).join(' - ');
