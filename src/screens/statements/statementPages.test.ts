/*
 * Guards the paging of a deposit's statement against merging entries that look the same: both
 * pages of the fake server hold twenty identical charges, and all forty must be listed.
 */
import {fakeServer} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {pagesOfDeposit} from './statementPages';

jest.mock('../../platform/http');

test('equal charges that the bank gives no id are all listed, also on the next page', async () => {
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  fakeServer(({body}) => {
    const {offset} = JSON.parse(String(body)) as {offset: number};
    const billStatements = Array.from({length: 20}, () => ({amount: -5000, description: 'SMS fee'}));
    return {body: {billStatements, hasMoreItem: offset === 0}};
  });
  const pages = pagesOfDeposit('0104-1');
  await pages.show();
  // Watching starts before more() is called, so the end of loading can't pass unnoticed.
  const all = new Promise(resolve => pages.watch(() => !pages.state.loading && resolve(undefined)));
  pages.more();
  await all;
  expect(pages.state.rows).toHaveLength(40);
});
