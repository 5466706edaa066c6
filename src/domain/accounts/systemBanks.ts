import {Services} from '../../server/Services';
import type {BankEntry} from '../../server/services/transferredCheques';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {asSent, text, listOf, record, withDefault} from '../../util/readers';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    bank_system_list: readonly BankEntry[];
  }
}

/** Unknown fields are kept: when the customer has chosen a bank, its record is sent back unchanged. */
const readBanks = withDefault(listOf(asSent<BankEntry>(record({name: text}, {}))), []);

/** More banks than there are, to get them all on one page. */
const ALL = 500;

/** The banks of the country. They are loaded once, and then kept while the app runs. */
export const loadSystemBanks = async (): Promise<readonly BankEntry[]> => {
  const known = GlobalStore.get(KEYS.BANK_SYSTEM_LIST) ?? [];
  if (known.length > 0) return known;
  const {data} = await Services.getIncludedBanks({offset: 0, length: ALL});
  const value = readBanks(data.list);
  GlobalStore.set({key: KEYS.BANK_SYSTEM_LIST, value});
  return value;
};
