import {Services, type AnswerOf} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {OBSERVER_TOPICS, publish} from '../../store/observer';
import {toBalanceEntry, type BalanceEntry} from './balances';

type LightDeposits = NonNullable<AnswerOf<'depositListLight'>['depositList']>;

const resolveBalanceList = (list: LightDeposits): BalanceEntry[] =>
  list.flatMap(({deposit}) => toBalanceEntry(deposit) ?? []);

const requestBalances = async (): Promise<BalanceEntry[]> => {
  const {data} = await Services.depositListLight();
  if (!data.depositList) throw new Error('An answer without deposits');
  return resolveBalanceList(data.depositList);
};

/** Asks for fresh balances. They reach everybody who shows some on the topic "balanceList". */
const refreshBalances = async (): Promise<void> =>
  publish([OBSERVER_TOPICS.BALANCE_LIST], await requestBalances());

const getDepositListLite = (onFailure?: (error: unknown) => void): void => {
  if (SessionManager.isLogin()) refreshBalances().catch((error: unknown) => onFailure?.(error));
};

export const BalanceUtils = {refreshBalances, getDepositListLite, resolveBalanceList};
