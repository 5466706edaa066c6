import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

/** The code of the bank's own currency. */
export const defaultCurrency = (): string => GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
