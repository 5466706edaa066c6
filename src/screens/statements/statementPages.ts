import {Pages} from '../../core/Pages';
import {keyOfEntry, readEntries} from '../../domain/statements/entries';
import {Services} from '../../server/Services';
import type {CardSecrets} from '../../server/services/cards';
import type {StatementEntry, StatementRequest} from '../../server/services/statements';
import {text} from '../../util/readers';
import {NO_FILTER, type StatementFilter} from './statementFilter';

export interface StatementQuery extends StatementFilter {
  filterTransactionAction: NonNullable<StatementRequest['filterTransactionAction']>;
}

export type StatementPages = Pages<StatementEntry, StatementQuery>;

const ENTRIES_ON_A_PAGE = 20;

const createPages = (load: ConstructorParameters<typeof Pages<StatementEntry, StatementQuery>>[0]['load']) =>
  new Pages<StatementEntry, StatementQuery>({
    query: {...NO_FILTER, filterTransactionAction: 'ALL'},
    length: ENTRIES_ON_A_PAGE,
    keyOf: keyOfEntry,
    load,
  });

/** What has moved on one of the customer's deposits. */
export const pagesOfDeposit = (depositNumber: string): StatementPages =>
  createPages(async request => {
    const {data} = await Services.getTransactionsList({...request, depositNumber});
    const {billStatements = [], currency, hasMoreItem: hasMore} = data;
    const rows = readEntries(billStatements).map(entry => ({
      ...entry,
      currency: text(currency) || entry.currency,
    }));
    return {rows, hasMore};
  });

/** The last movements of a card, for whoever knows its secrets: a single page. */
export const pagesOfCard = (card: CardSecrets): StatementPages =>
  createPages(async () => {
    const {data} = await Services.getTransactionsListByCardInfo(card);
    return {rows: readEntries(data.transactionList ?? []), hasMore: false};
  });
