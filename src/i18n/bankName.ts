import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {i18n, textOfCode} from './i18n';

/** The bank whose app this is. */
export const bankName = (): string => textOfCode('banks', GlobalStore.get(KEYS.BANK_ID)?.toLowerCase());

/** A bank's name after the word for one, which some names hold already. */
export const fullBankName = (name: string): string => {
  const bank = i18n('transfer.bank');
  return name.includes(bank) ? name : `${bank} ${name}`;
};

/** What a shared text begins with. */
export const bankHeading = (): string => fullBankName(bankName());
