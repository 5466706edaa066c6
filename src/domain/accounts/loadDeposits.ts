import {getCurrentLogin} from '../../server/currentLogin';
import {requireAnswer, unknownError} from '../../server/errors';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/observer';
import {isRtl} from '../../store/screenInView';
import {deposits} from './CachedList';
import type {DepositItem} from './DepositItem';
import {readDepositItems} from './depositRecords';
import {readOrder} from './savedOrder';

/** Which deposits are wanted; all of them without a filter. */
export type DepositFilter = Parameters<typeof Services.depositList>[0];

/** In the order of the layout: its first is where reading begins. */
const toItems = (depositList: unknown): DepositItem[] => {
  const items = requireAnswer(readDepositItems(depositList));
  return isRtl() ? items.reverse() : items;
};

const loadAll = async (): Promise<DepositItem[]> => {
  const request = Promise.all([Services.depositList({}), readOrder('sortedDeposits')]);
  const load = deposits.load(request, ([{data}, applySavedOrder]) => {
    applySavedOrder();
    return toItems(data.depositList);
  });
  const items = await load.catch((error: unknown) => {
    publish([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], []);
    throw error;
  });
  publish([OBSERVER_TOPICS.USER_DEPOSIT_ITEMS], items);
  return items;
};

/** What one customer has asked for is never answered to the next. */
let underWay: {login?: object; deposits: Promise<DepositItem[]>} | undefined;

/** The customer's deposits, from the cache where it has them. */
export const knownDeposits = async (): Promise<DepositItem[]> => {
  const {data, initialized, error} = deposits.state;
  if (initialized && !error) return data;
  const login = getCurrentLogin();
  if (!underWay || underWay.login !== login)
    underWay = {login, deposits: loadDeposits({}, true).finally(() => (underWay = undefined))};
  return underWay.deposits;
};

/** Only the whole list is cached and told to others. */
export const loadDeposits = async (filter: DepositFilter, cache: boolean): Promise<DepositItem[]> => {
  if (!SessionManager.isLogin()) throw unknownError();
  if (cache && Object.keys(filter).length === 0) return loadAll();
  const {data} = await Services.depositList(filter);
  return toItems(data.depositList);
};
