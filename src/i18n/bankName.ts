import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {i18n, textOfCode} from './i18n';

/** The bank whose app this is. */
export const bankName = (): string => textOfCode('banks', GlobalStore.get(KEYS.BANK_ID)?.toLowerCase());

/** What a shared text begins with. */
export const bankHeading = (): string => `${i18n('transfer.bank')} ${bankName()}`;
