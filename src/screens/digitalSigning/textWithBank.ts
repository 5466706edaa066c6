import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {replacePlaceholders} from '../../util/placeholders';

/** A text of this feature that names the bank. */
export const textWithBank = (name: string): string => {
  const bank = i18n(`banks.${(GlobalStore.get(KEYS.BANK_ID) ?? '').toLowerCase()}`);
  return replacePlaceholders(i18n(`digitalSigning.${name}`), bank);
};
