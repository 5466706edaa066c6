/*
 * Starts an app that is nothing but one list of 5000 made-up statement entries. They reach Pages
 * as a single loaded page, PageList draws them through renderRow, and a row hands its changes back
 * through pages.put.
 */
import {registerRootComponent} from 'expo';
import {loadFonts} from '../../../src/app/fonts';
import {PageList} from '../../../src/components/lists/PageList';
import {TransactionsListItems, type OpenRow} from '../../../src/components/statement/TransactionsListItems';
import {Pages} from '../../../src/core/Pages';
import {keyOfEntry} from '../../../src/domain/statements/entries';
import type {StatementEntry} from '../../../src/server/services/statements';
import {Observable} from '../../../src/store/Observable';

/**
 * Each entry is 7,919 seconds older than the one before, so the list spans about 458 days. Every
 * third amount is positive: index 3 gives 33,757, index 1 gives -17,919. measureScrolling looks
 * for the exact text "Transfer 5", which is index 4.
 */
const entries = Array.from({length: 5000}, (_, index): StatementEntry => ({
  id: index,
  date: Date.UTC(2026, 0, 1) - index * 7_919_000,
  amount: (((index * 7919) % 90_000_000) + 10_000) * (index % 3 === 0 ? 1 : -1),
  currency: 'IRR',
  transactionDescription: `Transfer ${index + 1}`,
  description: 'Corner shop, terminal 220418',
}));

const pages = new Pages({
  query: {},
  keyOf: keyOfEntry,
  // With hasMore false, the first load is also the last.
  load: () => Promise.resolve({rows: entries, hasMore: false}),
});
const openRow: OpenRow = new Observable({});
const renderRow = (entry: StatementEntry) => (
  <TransactionsListItems
    entry={entry}
    source="0104-201-5820147-1"
    depositNumber="0104-201-5820147-1"
    openRow={openRow}
    onChange={pages.put}
  />
);

/** The longest statement that a customer comes to, all of its lines loaded. */
const Statement = () => <PageList pages={pages} renderRow={renderRow} emptyText="" />;

void loadFonts().then(() => registerRootComponent(Statement));
