import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {i18n, textOfCode} from './i18n';

/** The bank whose app this is. */
export const bankName = (): string => textOfCode('banks', GlobalStore.get(KEYS.BANK_ID)?.toLowerCase());

/** A bank's name with the word for "bank" in front, unless the name contains that word already. */
export const fullBankName = (name: string): string => {
  const bank = i18n('transfer.bank');
  return name.includes(bank) ? name : `${bank} ${name}`;
};

/** The first line of texts that customers share, such as receipts. */
export const bankHeading = (): string => fullBankName(bankName());
