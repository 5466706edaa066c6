import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {Institution} from '../../server/services/reports';
import type {BankEntry} from '../../server/services/transferredCheques';
import {GlobalStore} from '../../store/GlobalStore';
import {asSent, listOf, record, text} from '../../util/readers';

/** A bank or an institution that the customer can choose. */
export interface OfferedEntry {
  /** Sent back to the bank exactly as it came. */
  id: string | number;
  name: string;
}

export type OfferedList = 'institutionList' | 'rtgsBankList';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    institutionList: readonly OfferedEntry[];
    rtgsBankList: readonly OfferedEntry[];
  }
}

const readInstitutions = listOf(record<Institution>({id: asSent(text), title: text}, {}));
const readBanks = listOf(record<BankEntry>({code: asSent(text), name: text}, {}));

const REQUESTS: Record<OfferedList, () => Promise<OfferedEntry[]>> = {
  institutionList: async () => {
    const {institutions} = (await Services.getInstitutionsList()).data;
    return requireAnswer(readInstitutions(institutions)).map(({id, title}) => ({id, name: title}));
  },
  rtgsBankList: async () => {
    const {bankDetails} = (await Services.getRtgsBankList()).data;
    return requireAnswer(readBanks(bankDetails)).map(({code, name}) => ({id: code, name}));
  },
};

/** All that can be chosen. The bank is asked for it once while the app runs. */
export const loadEntries = async (list: OfferedList): Promise<readonly OfferedEntry[]> => {
  const known = GlobalStore.get(list) ?? [];
  if (known.length > 0) return known;
  const value = await REQUESTS[list]();
  GlobalStore.set({key: list, value});
  return value;
};

/** The entry with the id that a filter holds. */
export const findEntry = (list: OfferedList, id?: string): OfferedEntry | undefined =>
  GlobalStore.get(list)?.find(entry => String(entry.id) === id);
