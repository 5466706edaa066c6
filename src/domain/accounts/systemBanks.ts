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

/** The bank gets a chosen one back as it came. */
const readBanks = withDefault(listOf(asSent<BankEntry>(record({name: text}, {}))), []);

/** More than the country has. */
const ALL = 500;

/** The country's banks, which the bank is asked for once while the app runs. */
export const loadSystemBanks = async (): Promise<readonly BankEntry[]> => {
  const known = GlobalStore.get(KEYS.BANK_SYSTEM_LIST) ?? [];
  if (known.length > 0) return known;
  const {data} = await Services.getIncludedBanks({offset: 0, length: ALL});
  const value = readBanks(data.list);
  GlobalStore.set({key: KEYS.BANK_SYSTEM_LIST, value});
  return value;
};
