import {sharedRequest} from '../../server/sharedRequest';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {patchCache, setAge, toBalanceEntry, type BalanceEntry} from './balances';
import {deposits} from './CachedList';
import {isRecord, listOf} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

const readBalances = listOf(own => (isRecord(own) ? toBalanceEntry(own.deposit) : undefined));

/** Throws if there is no list in the answer: it must not pass for a customer without deposits. */
const resolveBalanceList = (list: unknown): BalanceEntry[] =>
  requireAnswer(readBalances(requireAnswer(list)));

const requestBalances = async (): Promise<BalanceEntry[]> => {
  const {data} = await Services.depositListLight();
  return resolveBalanceList(data.depositList);
};

/** After this time without an answer, the screen says how old the balances are. In milliseconds. */
const PATIENCE = 3000;

const tellOld = (error?: unknown): void => deposits.change({oldBalances: {error}});

/** Loads fresh balances, stores them in the cache and publishes them on the topic "balanceList". */
const refreshBalances = sharedRequest(async isLatest => {
  const asked = new Date();
  if (deposits.state.oldBalances) tellOld();
  const patience = setTimeout(() => isLatest() && tellOld(), PATIENCE);
  try {
    const balances = await requestBalances();
    if (!isLatest()) return;
    patchCache(balances);
    setAge(balances, asked);
    publish([OBSERVER_TOPICS.BALANCE_LIST], balances);
  } catch (error) {
    if (!isLatest()) return;
    tellOld(error);
    throw error;
  } finally {
    clearTimeout(patience);
  }
});

const getDepositListLite = (onFailure?: (error: unknown) => void): void => {
  if (SessionManager.isLogin()) refreshBalances().catch((error: unknown) => onFailure?.(error));
};

export const BalanceUtils = {refreshBalances, getDepositListLite, resolveBalanceList};
