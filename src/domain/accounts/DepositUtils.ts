import {Services} from '../../server/Services';
import type {DepositStatus} from '../../server/services/deposits';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {patchCache, patchDeposits, type BalanceEntry} from './balances';
import {BanksInfo, type BankInfo} from './BanksInfo';
import {deposits, type CachedList} from './CachedList';
import type {DepositItem} from './DepositItem';
import {loadDeposits, type DepositFilter} from './loadDeposits';
import {matching} from './matching';
import {applyOrder, removeOrder, saveOrder} from './savedOrder';

const depositStatus = {
  CLOSE: 'CLOSE',
  OPEN: 'OPEN',
  NEGATIVE_BLOCK: 'NEGATIVE_BLOCK',
  POSITIVE_BLOCK: 'POSITIVE_BLOCK',
  BLOCK: 'BLOCK',
  RESTING: 'RESTING',
  OLD: 'OLD',
  OPENING: 'OPENING',
} as const satisfies {[Status in DepositStatus]: Status};

const findDeposit = (depositNumber: string | null | undefined): DepositItem | undefined =>
  deposits.state.data.find(deposit => deposit.depositNumber === depositNumber);

/**
 * Sorts deposits for lists that show the last one first: by the customer's own order or, without one, with the open
 * deposits last.
 */
const sortDepositItems = (items: readonly DepositItem[], reverse = false): DepositItem[] => {
  const order = GlobalStore.get(KEYS.SORTED_DEPOSITS);
  const isOpen = ({status}: DepositItem) => status === depositStatus.OPEN;
  const sorted = order
    ? applyOrder(items, order, ({depositNumber}) => depositNumber)
    : [...items.filter(item => !isOpen(item)), ...items.filter(isOpen)];
  return reverse ? sorted.reverse() : sorted;
};

/** Returns all cached deposits, including the renamed one. */
const updateDepositNickname = async (
  {depositNumber}: Pick<DepositItem, 'depositNumber'>,
  nickname: string,
): Promise<DepositItem[]> => {
  await deposits.changeAtBank(Services.saveDepositNickname({depositNumber, value: nickname}));
  const renamed = findDeposit(depositNumber);
  if (renamed) renamed.nickname = nickname;
  return deposits.state.data;
};

/** The customer's deposits: their cache, their order and what is done to them. */
export const DepositUtils = {
  depositStatus,

  /** Loads deposits from the bank. The result is cached if there is no filter and `cache` is true. */
  getFullDepositList: (
    onSuccess?: (items: DepositItem[]) => void,
    onFailure?: (error: unknown) => void,
    filter: DepositFilter = {},
    cache = true,
  ): void => void loadDeposits(filter, cache).then(onSuccess, onFailure ?? (() => undefined)),

  getDepositsFromCache: (): CachedList<DepositItem> => deposits.state,
  getDepositObjectByDepositNumber: findDeposit,
  filterDeposits: matching<DepositItem>,

  sortDepositItems,
  saveSortedDepositItems: (depositNumbers: string[]): void => saveOrder('sortedDeposits', depositNumbers),
  removeSortDepositItems: (): void => removeOrder('sortedDeposits'),

  /** Stores the balances in the given records and in the cache. */
  updateDepositListWithNewBalanceList: (
    items: DepositItem[],
    balances: readonly BalanceEntry[],
  ): DepositItem[] => {
    patchCache(balances);
    patchDeposits(items, balances);
    return items;
  },

  updateDepositNickname,

  /** The bank that the app is made for. */
  getBankInfo: (): BankInfo | undefined =>
    BanksInfo.getInfo((GlobalStore.get(KEYS.BANK_ID) ?? '').toUpperCase()),
};
