import {isWithdrawal} from '../../domain/statements/entries';
import {loadStatement} from '../../domain/statements/loadStatement';
import {Services} from '../../server/Services';
import type {TransactionGroup} from '../../server/services/configuration';
import type {StatementEntry} from '../../server/services/statements';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {sumOf} from '../../util/amounts';
import {cleanupSearchText, contains} from '../../util/texts';
import {boundsOf, type Month} from './months';
import {listOf, number, record} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

export type Direction = 'income' | 'expense';

export interface Group extends Pick<TransactionGroup, 'titleKey' | 'color'> {
  id: string;
  value: number;
}

/** What came in, or what went out. */
export interface Flow {
  /** Absent when the bank hasn't told it. */
  total?: number;
  /** The largest first. */
  groups: Group[];
}

export type MonthFigures = Record<Direction, Flow>;

/** The group of all entries that match no keyword of the other groups. */
const OTHER = 'other';

/** At most this many entries of a month are sorted into groups. */
const MOST_LINES = 10_000;

/** Prepares the keywords once instead of for each entry. */
const groupFinder = (groups: [id: string, TransactionGroup][]) => {
  const words = groups.map(([id, {keywords}]) => ({id, keywords: keywords.map(cleanupSearchText)}));
  return ({description}: StatementEntry): string => {
    const text = cleanupSearchText(description);
    return words.find(({keywords}) => keywords.some(keyword => contains(text, keyword)))?.id ?? OTHER;
  };
};

/** Counts each entry in the first group that has a keyword of its description. */
export const toGroups = (
  entries: readonly StatementEntry[],
  configured: Record<string, TransactionGroup> = {},
): Group[] => {
  const groups = Object.entries(configured);
  const amounts: Record<string, number[]> = Object.fromEntries(groups.map(([id]) => [id, []]));
  const findGroup = groupFinder(groups);
  for (const entry of entries) amounts[findGroup(entry)]?.push(Math.abs(Number(entry.amount)) || 0);
  return groups
    .map(([id, {titleKey, color}]) => ({id, titleKey, color, value: sumOf(amounts[id] ?? [])}))
    .sort((one, other) => other.value - one.value);
};

const readSums = listOf(
  record<{totalCreditAmount?: number; totalDebitAmount?: number}>(
    {},
    {totalCreditAmount: number, totalDebitAmount: number},
  ),
);

/** The sum and the groups of one direction: incomes or expenses. */
export const toFlow = (
  sums: readonly (number | undefined)[],
  entries: readonly StatementEntry[],
  configured?: Record<string, TransactionGroup>,
): Flow => {
  const known = sums.filter(amount => amount !== undefined);
  const isTold = known.length === sums.length && (sums.length > 0 || entries.length === 0);
  return {total: isTold ? sumOf(known) : undefined, groups: toGroups(entries, configured)};
};

export const loadMonthFigures = async (depositNumber: string, month: Month): Promise<MonthFigures> => {
  const request = {depositNumber, ...boundsOf(month)};
  const [summary, {rows}] = await Promise.all([
    Services.getTransactionsSummaryList(request),
    loadStatement({...request, length: MOST_LINES}),
  ]);
  const sums = requireAnswer(readSums(summary.data.depositStatements));
  const configured = GlobalStore.get(KEYS.TRANSACTION_GROUPS);
  return {
    income: toFlow(
      sums.map(({totalCreditAmount}) => totalCreditAmount),
      rows.filter(entry => !isWithdrawal(entry)),
      configured?.income,
    ),
    expense: toFlow(
      sums.map(({totalDebitAmount}) => totalDebitAmount),
      rows.filter(isWithdrawal),
      configured?.expense,
    ),
  };
};
