import {sharedRequest} from '../../server/sharedRequest';
import {requireAnswer, unknownError} from '../../server/errors';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {isRtl} from '../../store/screenInView';
import {patchDeposits} from './balances';
import {deposits, isKnown} from './CachedList';
import type {DepositItem} from './DepositItem';
import {readDepositItems} from './depositRecords';
import {readOrder} from './savedOrder';

/** Which deposits are wanted; all of them without a filter. */
export type DepositFilter = Parameters<typeof Services.depositList>[0];

/** In a layout from right to left the list is reversed: its first deposit must be where reading begins. */
const toItems = (depositList: unknown): DepositItem[] => {
  const items = requireAnswer(readDepositItems(depositList));
  return isRtl() ? items.reverse() : items;
};

const loadAll = sharedRequest(async (): Promise<DepositItem[]> => {
  const asked = new Date();
  const ask = () => Promise.all([Services.depositList({}), readOrder('sortedDeposits')]);
  const load = deposits.load(ask, ([{data}, applySavedOrder]) => {
    applySavedOrder();
    const items = toItems(data.depositList);
    const {balancesOf, data: known, leftOut = {}} = deposits.state;
    // Balances that were requested later than this list are newer: keep them.
    if (balancesOf && balancesOf > asked)
      patchDeposits(
        items,
        known.filter(({depositNumber}) => !leftOut[depositNumber]),
      );
    return items;
  });
  const items = await load.catch((error: unknown) => {
    publish([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], []);
    throw error;
  });
  publish([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], items);
  return items;
});

/** Loads deposits from the bank. Only a complete list is cached and published. */
export const loadDeposits = async (filter: DepositFilter, cache: boolean): Promise<DepositItem[]> => {
  if (!SessionManager.isLogin()) throw unknownError();
  if (cache && Object.keys(filter).length === 0) return loadAll();
  const {data} = await Services.depositList(filter);
  return toItems(data.depositList);
};

/** The customer's deposits, from the cache where it has them; before login there are none. */
export const knownDeposits = async (): Promise<DepositItem[]> => {
  if (!SessionManager.isLogin()) return [];
  return isKnown(deposits.state) ? deposits.state.data : loadAll();
};
