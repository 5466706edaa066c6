import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';

interface Titled {
  title: string;
  foreignTitle: string;
}

/** Organisations name their services in the build's own language and in one other, or in one of them alone. */
export const titleOf = ({title, foreignTitle}: Titled): string =>
  GlobalStore.get(KEYS.CURRENT_LOCALE) === GlobalStore.get(KEYS.DEFAULT_LOCALE)
    ? title || foreignTitle
    : foreignTitle || title;
