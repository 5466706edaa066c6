import {Services} from '../../server/Services';
import type {StatementEntry, StatementRequest} from '../../server/services/statements';
import {flag, text} from '../../util/readers';
import {readEntries} from './entries';

interface LoadedStatement {
  rows: StatementEntry[];
  hasMore?: boolean;
}

/** Lines of a deposit's statement, each with its currency. */
export const loadStatement = async (request: StatementRequest): Promise<LoadedStatement> => {
  const {data} = await Services.getTransactionsList(request);
  const currency = text(data.currency);
  // The list as it was read: a copy would forget how many entries the bank has sent.
  const rows = readEntries(data.billStatements);
  for (const entry of rows) entry.currency = currency ?? entry.currency;
  return {rows, hasMore: flag(data.hasMoreItem)};
};
