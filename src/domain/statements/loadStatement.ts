import {Services} from '../../server/Services';
import type {StatementEntry, StatementRequest} from '../../server/services/statements';
import {text} from '../../util/readers';
import {readEntries} from './entries';

interface LoadedStatement {
  rows: StatementEntry[];
  hasMore: boolean;
}

/** Lines of a deposit's statement, each with its currency. */
export const loadStatement = async (request: StatementRequest): Promise<LoadedStatement> => {
  const {data} = await Services.getTransactionsList(request);
  const {billStatements = [], currency, hasMoreItem: hasMore} = data;
  const rows = readEntries(billStatements).map(entry => ({
    ...entry,
    currency: text(currency) || entry.currency,
  }));
  return {rows, hasMore};
};
