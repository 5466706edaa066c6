import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import type {PaletteName} from './palette';

type Title = MenuItem['title'];

/** Changes the title in the customer's language. A title without translations can't be emptied. */
export const rename = (title: Title, text: string): Title =>
  typeof title === 'string'
    ? text || title
    : {...title, [GlobalStore.get(KEYS.CURRENT_LOCALE) ?? 'fa_ir']: text};

/** An entry in the format in which the bank stores favourites: what is needed to open it, without empty fields. */
export const toFavourite = (entry: MenuItem, title: Title, color: PaletteName): FavoriteLayoutItem => {
  const {name, icon, flowId, urlId, clientId} = entry;
  return {
    name,
    icon,
    title,
    color,
    ...(flowId && {flowId}),
    ...(urlId && {urlId}),
    ...(clientId && {clientId}),
  };
};
