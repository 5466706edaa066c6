import {textOfCode} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

/** What the bank calls its generator of one-time passwords. */
export const getOtpName = (): string => textOfCode('otpNames', GlobalStore.get(KEYS.BANK_ID), '');
