import {askedOnce} from '../../server/askedOnce';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/observer';
import {toBalanceEntry, type BalanceEntry} from './balances';
import {isRecord, listOf} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

const readBalances = listOf(own => (isRecord(own) ? toBalanceEntry(own.deposit) : undefined));

const resolveBalanceList = (list: unknown): BalanceEntry[] => requireAnswer(readBalances(list));

const requestBalances = async (): Promise<BalanceEntry[]> => {
  const {data} = await Services.depositListLight();
  return resolveBalanceList(data.depositList);
};

/** Asks for fresh balances. They reach everybody who shows some on the topic "balanceList". */
const refreshBalances = askedOnce(async () =>
  publish([OBSERVER_TOPICS.BALANCE_LIST], await requestBalances()),
);

const getDepositListLite = (onFailure?: (error: unknown) => void): void => {
  if (SessionManager.isLogin()) refreshBalances().catch((error: unknown) => onFailure?.(error));
};

export const BalanceUtils = {refreshBalances, getDepositListLite, resolveBalanceList};
