/*
 * Compares and saves the order of cards or deposits, with the tab choosing where it is kept.
 */
import {numberOf} from '../../../components/accounts/describeAccount';
import {ACCOUNT_TABS, type Account, type AccountTab} from '../../../components/accounts/SearchUtils';
import {CardUtils} from '../../../domain/accounts/CardUtils';
import {DepositUtils} from '../../../domain/accounts/DepositUtils';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';

/**
 * Pairs each tab's store key with its save function, so that comparing and saving concern the same
 * list.
 */
const KEPT = {
  [ACCOUNT_TABS.CARDS]: {key: KEYS.SORTED_CARDS, save: CardUtils.saveSortedCardItems},
  [ACCOUNT_TABS.DEPOSITS]: {key: KEYS.SORTED_DEPOSITS, save: DepositUtils.saveSortedDepositItems},
} as const;

/** Saved in reverse order: lists show the last saved account first. */
const toKept = (accounts: readonly Account[]): string[] => accounts.map(numberOf).reverse();

/**
 * Accounts shown as A, B, C match a stored C, B, A. If no order was ever stored, the result is
 * false.
 */
export const isKept = (tab: AccountTab, accounts: readonly Account[]): boolean =>
  GlobalStore.get(KEPT[tab].key)?.join() === toKept(accounts).join();

export const keep = (tab: AccountTab, accounts: readonly Account[]): void => KEPT[tab].save(toKept(accounts));
