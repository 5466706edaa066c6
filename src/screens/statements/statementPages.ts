/*
 * Builds the paged lists of statement entries for a deposit and for a card. Both go through
 * createPages, which fixes the first query, the page length and the key of an entry, so the two
 * differ only in how they load and in whether they hold secrets. The deposit's loader passes on
 * the request it gets from Pages, completed with a period and the deposit number.
 */
import {Pages} from '../../core/Pages';
import {keyOfEntry, readEntries} from '../../domain/statements/entries';
import {loadStatement} from '../../domain/statements/loadStatement';
import {Services} from '../../server/Services';
import type {CardSecrets} from '../../server/services/cards';
import type {StatementEntry, StatementRequest} from '../../server/services/statements';
import {withPresentPeriod, type StatementFilter} from './statementFilter';

interface StatementQuery extends StatementFilter {
  filterTransactionAction: NonNullable<StatementRequest['filterTransactionAction']>;
}

export type StatementPages = Pages<StatementEntry, StatementQuery>;

const ENTRIES_ON_A_PAGE = 20;

type Options = ConstructorParameters<typeof Pages<StatementEntry, StatementQuery>>[0];

const createPages = (load: Options['load'], hasSecrets = false) =>
  new Pages<StatementEntry, StatementQuery>({
    query: {filterTransactionAction: 'ALL'},
    length: ENTRIES_ON_A_PAGE,
    keyOf: keyOfEntry,
    load,
    hasSecrets,
  });

/** The statement of one of the customer's deposits. */
export const pagesOfDeposit = (depositNumber: string): StatementPages =>
  createPages(request => loadStatement({...withPresentPeriod(request), depositNumber}));

/** A card's last transactions, for anybody who knows its secrets. The bank sends a single page. */
export const pagesOfCard = (card: CardSecrets): StatementPages =>
  createPages(async () => {
    // The request from Pages isn't used here: neither a filter nor an offset changes what is
    // asked.
    const {data} = await Services.getTransactionsListByCardInfo(card);
    return {rows: readEntries(data.transactionList), hasMore: false};
  }, true);
