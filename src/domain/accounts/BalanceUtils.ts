import {askedOnce} from '../../server/askedOnce';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/observer';
import {patchCache, toBalanceEntry, type BalanceEntry} from './balances';
import {deposits} from './CachedList';
import {isRecord, listOf} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

const readBalances = listOf(own => (isRecord(own) ? toBalanceEntry(own.deposit) : undefined));

/** An answer without the list tells no balance: it is a failure. */
const resolveBalanceList = (list: unknown): BalanceEntry[] =>
  requireAnswer(readBalances(requireAnswer(list)));

const requestBalances = async (): Promise<BalanceEntry[]> => {
  const {data} = await Services.depositListLight();
  return resolveBalanceList(data.depositList);
};

/** So long the customer waits before they read how old the balances are. In milliseconds. */
const PATIENCE = 3000;

const tellOld = (error?: unknown): void => deposits.change({oldBalances: {error}});

/** Asks for fresh balances. They reach everybody who shows some on the topic "balanceList". */
const refreshBalances = askedOnce(async isLatest => {
  if (deposits.state.oldBalances) tellOld();
  const patience = setTimeout(() => isLatest() && tellOld(), PATIENCE);
  try {
    const balances = await requestBalances();
    if (!isLatest()) return;
    patchCache(balances);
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
